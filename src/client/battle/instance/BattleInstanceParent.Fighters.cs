namespace Game;

/// <summary>The blackboard follows those who fight.</summary>
public partial class BattleInstanceParent<TResult>
{
    public override void SelfInitEnd(EntitySelf self)
    {
        base.SelfInitEnd(self);
        BattleBlackboard.Instance.SetSelfProperty(self.IconID, self.Lv, self.VipLv, self.Fighting, self.Hp, self.RealHpLmt, self.ActPoint);
    }

    public override void SelfHpChange(EntitySelf self) => BattleBlackboard.Instance.SelfHp = self.Hp;

    public override void SelfHpLmtChange(EntitySelf self) => BattleBlackboard.Instance.SelfHpLmt = self.RealHpLmt;

    public override void SelfActPointChange(EntitySelf self) => BattleBlackboard.Instance.SelfActPoint = self.ActPoint;

    public override void SelfActPointLmtChange(EntitySelf self) => BattleBlackboard.Instance.SelfActPointLmt = self.ActPointLmt;

    public override void PlayerInitEnd(EntityPlayer player) => ShowMate(player);

    public override void PlayerHpChange(EntityPlayer player) => ShowMate(player);

    public override void PlayerHpLmtChange(EntityPlayer player) => ShowMate(player);

    public override void PlayerLeave(EntityPlayer player) => BattleBlackboard.Instance.RemoveTeamMate(player.ID);

    public override void BossInitEnd(EntityMonster boss) => ShowBoss(boss);

    public override void BossHpChange(EntityMonster boss) => ShowBoss(boss);

    public override void BossHpLmtChange(EntityMonster boss) => ShowBoss(boss);

    public override void BossVpChange(EntityMonster boss) => ShowBoss(boss);

    public override void BossVpLmtChange(EntityMonster boss) => ShowBoss(boss);

    private static void ShowMate(EntityPlayer player)
    {
        if (player.IsPlayerMate)
        {
            BattleBlackboard.Instance.SetTeamMateProperty(
                player.ID, player.IconID, player.Name, player.Lv, player.VipLv, player.Hp, player.RealHpLmt);
        }
    }

    private static void ShowBoss(EntityMonster boss) =>
        BattleBlackboard.Instance.SetBossProperty(boss.IconID, boss.Name, boss.Lv, boss.Hp, boss.RealHpLmt, boss.Vp, boss.RealVpLmt);
}
