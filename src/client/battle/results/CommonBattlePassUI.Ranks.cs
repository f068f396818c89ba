/*
 * Fills the shared result window for the arena and the world boss. Both ways hide the usual reward
 * backgrounds and the item region and switch on a block of their own instead. They write to
 * widgets that InitUI has found, so the window must be initialised first.
 */
using Package;

namespace Game;

/// <summary>Fights that count in a ranking: the arena and the boss that the whole server strikes.</summary>
public partial class CommonBattlePassUI
{
    private const int BossDownText = 7000025;

    /// <param name="badge">the sprite of the rank that the role has now</param>
    public void UpdatePvpInstanceUI(ArenaChallengeBattleResult? result, string badge)
    {
        // Without a result the window stays as it was.
        if (result == null)
        {
            return;
        }
        FindTransform("PvpRewards").SceneObject.SetActive(true);
        FindTransform("RewardBgs").SceneObject.SetActive(false);
        CurrentStageVisibility = PassTimeVisibility = NormalRewardVisibility = false;
        BtnTipTextContent = "";
        // Coins appear only after a victory that brought more than 0; the text below is written in
        // either case, but stays hidden with its parent.
        var hasCoins = result is { status: ArenaChallengeBattleResult.BattleResult.Win, competitiveCurrency: > 0 };
        FindTransform("pvpCoinIntergral").SceneObject.SetActive(hasCoins);
        FindComponent<Text>("pvpCoinValue").Content = "+" + result.competitiveCurrency;
        ResourceManager.SetIconSprite(FindComponent<Image>("sign"), badge);
        FindComponent<Text>("homeIntergralValue").Content = result.gainScore.ToString();
        FindComponent<Text>("victoryTimeValue").Content = result.combatWinCount.ToString();
    }

    /// <param name="myDamagePercentage">of all damage</param>
    public void UpdateWorldBossUI(List<RoleRankHurtInfo>? rankList, int myRank, long myDamage, float myDamagePercentage)
    {
        // A later PlayAnimation chooses the backgrounds anew from its result type.
        ShowBackgrounds(true);
        FindTransform("RewardBgs").SceneObject.SetActive(false);
        NormalRewardVisibility = false;
        PassTimeTextContent = Words.Of(BossDownText);
        var ranking = FindComponent<DamageRanking3UI>("WorldBossRank");
        ranking.SceneObject.SetActive(true);
        // The casts cut the fraction off, so 12.9 percent becomes 12. A missing list gives an
        // empty ranking, with the player's own row still handed over.
        ranking.SetData(
            rankList?.ConvertAll(info => new DamageRanking3Message(info.rank, info.name, info.hurt, info.game_id, (int)info.percentage)) ?? [],
            new DamageRanking3Message(myRank, EntityWorld.Instance.EntSelf?.Name ?? "", myDamage, 0, (int)myDamagePercentage),
            false);
    }
}
