import { useEffect, useState } from 'react';
import {
  ActivityIndicator,
  Image,
  type ImageSourcePropType,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { ImageRoots } from '@/core/config';
import { PlateRecogResultMode } from '@/core/enumerations';
import { NavigationService } from '@/navigation/NavigationService';
import { PhoneStatePermission } from '@/platform/AccessRight';
import { showAlert } from '@/platform/alert';
import type { CurrentProtectInfo } from '@/service/ServiceProtect';
import { Button } from '@/widget/Button';
import { ImageButton } from '@/widget/ImageButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { EmergencyButtons, ScoreBox } from './ScoreBox';
import { TaskBox } from './TaskBox';
import { scoreOf, useGuarding } from './useGuarding';

/** Whether the user's car is guarded, how well, and help in an emergency. */
export default function GuardianPage() {
  const { loaded, plate, isGuarding, isChanging, start, stop } = useGuarding();
  const [showsProgress, setShowsProgress] = useState(false);
  const [showsTasks, setShowsTasks] = useState(false);

  const scanPlate = async () => {
    if (!(await PhoneStatePermission.shouldGotoPlateNumberRecog())) return;
    NavigationService.gotoPlateNumberRecog({
      tag: PlateRecogResultMode.DirectReturn,
      callback: (read) => void start(read),
    });
  };

  const askToChange = () => {
    if (isGuarding) {
      showAlert('您确定要关闭守护吗？', '关闭守护后就不可以为您保驾护航了', [
        { text: '再想一想' },
        { text: '关闭', onPress: stop },
      ]);
    } else {
      showAlert('您需要开启守护吗？', '您需要通过扫车牌来开启守护', [
        { text: '取消' },
        { text: '去扫车牌', onPress: scanPlate },
      ]);
    }
  };

  useHeader({
    title: '守护',
    right: isChanging ? (
      <ActivityIndicator color={Colors.surface} style={styles.shield} />
    ) : loaded.data ? (
      <ImageButton
        source={isGuarding ? ExploreImages.protectIcon : ExploreImages.protectIconGrey}
        label={isGuarding ? '关闭守护' : '开启守护'}
        style={styles.shield}
        onPress={askToChange}
      />
    ) : null,
  });

  const showProgress = () => {
    setShowsProgress(true);
    setShowsTasks(true);
  };

  const content = (info: CurrentProtectInfo) => {
    if (!isGuarding && !showsProgress) {
      return <NotGuarding scanPlate={scanPlate} showProgress={showProgress} />;
    }
    const score = scoreOf(info);
    return (
      <>
        <ScoreBox
          // Another score is counted to from nothing.
          key={score}
          score={score}
          isGuarding={isGuarding}
          plate={plate}
          scanPlate={scanPlate}
          toggleTasks={() => setShowsTasks(!showsTasks)}
        />
        <ZSplitLine />
        {showsTasks ? <TaskBox info={info} /> : <Entries />}
      </>
    );
  };

  return (
    <PageContainer>
      {loaded.data ? null : <HelpMeanwhile />}
      <LoadedPage of={loaded}>{content}</LoadedPage>
    </PageContainer>
  );
}

/**
 * An emergency cannot wait for the server. A quick answer comes before this shows. It stands at the
 * top, where the toast of a failure does not cover it.
 */
function HelpMeanwhile() {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), 400);
    return () => clearTimeout(timer);
  }, []);
  return <View style={styles.meanwhile}>{isDue ? <EmergencyButtons /> : null}</View>;
}

interface NotGuardingProps {
  scanPlate: () => void;
  showProgress: () => void;
}

function NotGuarding({ scanPlate, showProgress }: NotGuardingProps) {
  const { width, height } = useWindowDimensions();
  return (
    <PageContainer style={[styles.start, { paddingTop: Math.max(12, height * 0.35 - 204) }]}>
      <Image
        source={{ uri: `${ImageRoots.EXPLORE_ICON}guardedCar.png` }}
        accessible={false}
        style={styles.scene}
      />
      <Button name="扫车牌" onPress={scanPlate} style={[styles.scan, { width: width / 2 }]} />
      <ZText style={styles.reason}>扫车牌能抽奖</ZText>
      <ZText style={styles.reason}>扫车牌能守护安全</ZText>
      <Button kind="outline" name="提升保护指数" onPress={showProgress} style={styles.raise} />
    </PageContainer>
  );
}

const entries: { text: string; picture: ImageSourcePropType; open: () => void }[] = [
  {
    text: '历史记录',
    picture: ExploreImages.historyRecord,
    open: NavigationService.gotoHistoryForGuardian,
  },
  {
    text: '健康资料',
    picture: ExploreImages.healthyFile,
    open: NavigationService.gotoHealthManage,
  },
  {
    text: '守护',
    picture: ExploreImages.guardian,
    open: NavigationService.gotoGuardianFamilyPage,
  },
];

const Entries = () => (
  <View style={styles.entries}>
    {entries.map(({ text, picture, open }) => (
      <Pressable key={text} role="button" style={styles.entry} onPress={open}>
        <Image source={picture} accessible={false} style={styles.entryPicture} />
        <ZText>{text}</ZText>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  shield: { width: 18, height: 25, marginVertical: 10, marginHorizontal: 16 },
  meanwhile: { height: 90, justifyContent: 'flex-end' },
  start: { alignItems: 'center', rowGap: 12 },
  scene: { width: 240, height: 180, marginBottom: 12 },
  scan: { height: 50, marginBottom: 12, borderRadius: 25, fontSize: 18 },
  reason: { fontSize: 14, color: Colors.muted },
  raise: { marginTop: 30 },
  entries: { paddingVertical: 25, flexDirection: 'row' },
  entry: { flex: 1, alignItems: 'center', rowGap: 8 },
  entryPicture: { width: 50, height: 50 },
});
