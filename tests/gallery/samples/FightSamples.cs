using Game;
using Package;
using Action = System.Action;

namespace ViewGallery;

internal sealed class FightSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["BattleUI"] = static () =>
        {
            var fight = BattleBlackboard.Instance;
            var self = EntityWorld.Instance.EntSelf!;
            fight.SetSelfProperty(self.IconID, 42, 7, 1234567, 23400, 31000, 63);
            fight.SelfPetNum = 3;
            fight.AddSelfSkill(BattleUIButtonID.BtnAttack, 4101, 0, default);
            fight.AddSelfSkill(BattleUIButtonID.BtnRoll, 4180, 0, default);
            fight.AddSelfSkill(BattleUIButtonID.BtnSkill1, 4111, 0, new(6000, DateTime.Now));
            fight.AddSelfSkill(BattleUIButtonID.BtnSkill2, 4112, 0, new(20000, DateTime.Now.AddSeconds(-6)));
            fight.AddSelfSkill(BattleUIButtonID.BtnSkill3, 4113, 80, default);
            fight.AddSelfSkill(BattleUIButtonID.BtnFuse1, 8111, 0, default);
            fight.AddSelfSkill(BattleUIButtonID.BtnFuse2, 7112, 0, default);
            fight.SetPetCountDown(1, new(25000, DateTime.Now.AddSeconds(-8)));
            fight.SetTeamMateProperty(2, 7001, "沈青崖", 40, 12, 18000, 26000);
            fight.SetTeamMateProperty(3, 8001, "白露", 38, 0, 9000, 21000);
            fight.SetBossProperty(20002, "山魈头目", 45, 123456, 200000, 60, 100);
            var view = LinkNavigationManager.OpenBattleUI()!;
            view.ResetAllInstancePart();
            view.ShowBattleTimeUI(true);
            view.ShowTeamMember(true);
            view.SetCombo(true, 128);
            view.ShowHint("击败所有敌人", 0);
            EventDispatcher.Broadcast(EventNames.UpdateTeamChatTip, new ChatManager.ChatInfo { sender_uid = 2, chat_content = "我来挡住它，你们打后面的！" });
        },
        ["BattleToastUI"] = static () => UIManagerControl.Instance.ShowBattleToastText("第二波敌人来袭", 3),
        ["BattleKillToastUI"] = static () => (UIManagerControl.Instance.OpenUI("BattleKillToastUI") as BattleKillToastUI)!.ShowText("沈青崖击败了白露", 3),
        ["BattleProgressBarUI"] = static () => (UIManagerControl.Instance.OpenUI("BattleProgressBarUI") as BattleProgressBarUI)!.SetData("正在拾取", 5, 3, null),
        ["TaskProgressUI"] = static () =>
        {
            TaskProgressUI.OpenByTaskId = MainTaskManager.Instance.MainTaskId;
            var view = (TaskProgressUI)UIManagerControl.Instance.OpenUI("TaskProgressUI")!;
            view.PlayWeaponEffect(4111);
        },
        ["InstanceDamageCal"] = static () =>
        {
            var self = (EntityParent)EntityWorld.Instance.EntSelf!;
            var numbers = BattleDmgCollectManager.Instance;
            for (var i = 1; i < 5; i++)
            {
                var monster = new EntityMonster { ID = 100 + i, TypeID = i < 4 ? 31001 : 33001, Camp = (int)CampType.ENUM.Monster };
                numbers.CollectDamageHeal((self, MapObjectType.ENUM.Role), (monster, MapObjectType.ENUM.Monster), BattleDmgTreatRcd.ENUM.Dmg, 4111 + i % 3, 0, 700 * i);
                numbers.CollectDamageHeal((monster, MapObjectType.ENUM.Monster), (self, MapObjectType.ENUM.Role), BattleDmgTreatRcd.ENUM.Dmg, 31101, 0, 60 * i);
            }
            numbers.CollectDamageHeal((self, MapObjectType.ENUM.Role), (self, MapObjectType.ENUM.Role), BattleDmgTreatRcd.ENUM.Treat, 4112, 0, 900);
            numbers.SetDmgCalByChallengeResult(numbers.localSoldierSettleInfos);
            numbers.listActiveModeDataCampSelf[0].open = numbers.listActiveModeDataCampSelf[0].listChildren[0].open = true;
            UIManagerControl.Instance.OpenUI("InstanceDamageCal");
        },
        ["BattleLogUI"] = static () =>
        {
            GangFightManager.Instance.FightRecord.AddRange(
            [
                Fight("18:02", 3, 0, 2),
                Fight("18:05", 1, 4, 3),
                Fight("18:09", 0, 2, 2),
            ]);
            UIManagerControl.Instance.OpenUI("BattleLogUI");
        },
    };

    private static FightRecord Fight(string time, int fromWins, int toWins, int winner) => new()
    {
        time = time,
        fromId = 2,
        fromName = "沈青崖",
        fromWinCount = fromWins,
        toId = 3,
        toName = "白露",
        toWinCount = toWins,
        winnerId = winner,
    };
}
