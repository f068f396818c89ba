using Game;
using Package;
using XNetwork;
using Action = System.Action;

namespace ViewGallery;

internal sealed class BossSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["WildBossWaitingUI"] = static () =>
        {
            var self = EntityWorld.Instance.EntSelf!;
            var detail = new WildBossQueueUpNty.QueueDetailInfo { bossHp = 6200, bossHpLmt = 10000 };
            detail.challengingRoles.Add(new WildBossRoleShowInfo { name = "沈青衣", career = 7, hp = 700, hpLmt = 1200 });
            detail.queueRoles.Add(new WildBossRoleShowInfo { roleId = 1, name = "陆长风", career = 4, fighting = 15400 });
            detail.queueRoles.Add(new WildBossRoleShowInfo { roleId = self.ID, name = self.Name, career = self.TypeID, fighting = 14900 });
            NetworkService.Instance.HandlePacketData(
                WildBossQueueUpNty.OP, (Status.SUCCESS, (object)new WildBossQueueUpNty { queueCount = 2, bossCode = 36001, bossLv = 21, idx = 7, detail = detail }), ServerType.Data);
            WildBossManager.Instance.ShowQueueDialog();
        },
    };
}
