import type { Page } from '@playwright/test';
import { button, expect, openRights, row, sandbox, sees } from '../support';
import { giveCamera } from './camera';

export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/** The card of a kind of claim on the screen in front. */
export const card = (page: Page, kind: string) => page.getByRole('group', { name: kind }).last();

/** Opens the wheels of a row, and takes what they show. */
export async function confirmSheet(page: Page, name: RegExp): Promise<void> {
  await button(page, name).tap();
  await expect(button(page, '取消')).toBeVisible();
  await button(page, '确定').last().tap();
  await expect(button(page, '取消')).toHaveCount(0);
}

export const openTerritory = (page: Page) => openRights(page, '领地');

export async function openClaimList(page: Page): Promise<void> {
  await page.getByRole('tab', { name: '我的' }).tap();
  await button(page, '认领').last().tap();
}

/** From the tabs by the list of all claims to the page of one. */
export async function openClaim(page: Page, title: string): Promise<void> {
  await openClaimList(page);
  await row(page, title).tap();
  await expect(button(page, '删除')).toBeVisible();
}

/** Gives a page a camera, which also photographs a document for the slot of a name. */
export async function withCamera(page: Page) {
  const camera = await giveCamera(page);
  async function photograph(slot: string, recogType: number, fields?: Record<string, string>) {
    await camera.holdDocument(recogType, fields);
    await button(page, slot).tap();
    await expect.poll(camera.isOn, { intervals: [20] }).toBe(true);
    await expect.poll(camera.isOn).toBe(false);
  }
  return { ...camera, photograph };
}

/** Binds the scanned code to the only claim in the list, and waits for the tabs. */
export async function bind(page: Page, success: string): Promise<void> {
  await button(page, '绑 定').tap();
  await button(page, '是').tap();
  await sees(page, success);
  await expect(page.getByRole('tab', { name: '探索' })).toBeVisible();
}

/** A family member with a health file, two contacts and a band. */
export async function newBand(owner: string) {
  const code = await sandbox.control<string>('newCode', { kind: 'band' });
  const { id: memberId } = await sandbox.control('familyMember', {
    owner,
    band: code.split('/').at(-1),
    phone_number: '13800001234',
    address: '杭州市西湖区青竹巷7号',
    emergency_medicine: '速效救心丸',
    report: {
      patient_sex: 0,
      patient_birthday: '1944-02-09 00:00:00',
      patient_blood_type: 1,
      medicine_allergy_history: '磺胺类',
      special_medicine_record: '冠心病',
    },
    contacts: [
      { name: '林小雨', phone: '13800000001', relation_type: 0 },
      { name: '王杰', phone: '13800000002', relation_type: 1 },
    ],
    visits: [
      {
        clinic_time: '2025-01-16 09:30:00',
        clinic_hospital: '青竹巷社区医院',
        clinic_description: '晨练后胸闷',
      },
    ],
  });
  return { code, memberId: memberId as string };
}
