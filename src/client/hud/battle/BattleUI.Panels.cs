namespace Game;

// What only some modes show. Each mode begins with ResetAllInstancePart and switches on its own.
public partial class BattleUI
{
    // Places of the panel of carts.
    private const float BelowSelf = -127;
    private const float BelowHelper = -257;

    private BattleTimeUI battleTimeUI;
    private SceneObject TeamMember;
    private DamageRankingUI damageRankingUI;
    private DamageRanking2UI damageRanking2UI;
    private DamageRanking3UI damageRanking3UI;
    private RewardPreviewUI mRewardPreviewUI;

    public void ResetAllInstancePart()
    {
        ShowBattleTimeUI(false);
        ShowTeamMember(false);
        ShowDamageRankingUI(false);
        ShowDamageRanking2UI(false);
        damageRanking3UI.SceneObject.SetActive(false);
        ShowRewardPreviewUI(false);
        ShowPart("TramcarRewardUI", false);
        ResetModes();
        ResetGuildWar();
    }

    public void ShowBattleTimeUI(bool isShow) => battleTimeUI.SceneObject.SetActive(isShow);

    public void ShowTeamMember(bool isShow) => Utils.SetTransformZOn(TeamMember.Transform, isShow);

    /// <summary>The three who have done the most damage.</summary>
    public void ShowDamageRankingUI(bool isShow) => damageRankingUI.SceneObject.SetActive(isShow);

    /// <summary>Who leads against the boss, and the player.</summary>
    public void ShowDamageRanking2UI(bool isShow) => damageRanking2UI.SceneObject.SetActive(isShow);

    /// <param name="isByServer">the servers compete, not the roles</param>
    public void ShowDamageRanking3UI(List<DamageRanking3Message> rankInfo, DamageRanking3Message mine, bool isByServer)
    {
        damageRanking3UI.SceneObject.SetActive(true);
        damageRanking3UI.SetData(rankInfo, mine, isByServer);
    }

    /// <param name="defaultExp">won so far</param>
    /// <param name="defaultBatchExp">of the present wave</param>
    public void ShowRewardPreviewUI(bool isShow, RewardPreviewUI.CopyType type = RewardPreviewUI.CopyType.NONE, long defaultExp = 0, long defaultBatchExp = 0)
    {
        mRewardPreviewUI.SceneObject.SetActive(isShow);
        if (isShow)
        {
            mRewardPreviewUI.SetDefaultExp(defaultExp, defaultBatchExp);
            mRewardPreviewUI.SetShowType(type);
        }
    }

    /// <summary>What a cart pays. Below who helps with it; robbers have a clock of their own.</summary>
    public void ShowTramcarRewardUI(bool isShow)
    {
        ShowPart("TramcarRewardUI", isShow);
        if (isShow)
        {
            var isHelped = TramcarManager.Instance.FightInfo?.helpRoleId > 0;
            ((RectTransform)FindTransform("TramcarRewardUI")).AnchoredPosition = new Vector2(0, isHelped ? BelowHelper : BelowSelf);
            ShowBattleTimeUI(TramcarManager.Instance.CurLootQulity < 1);
        }
    }

    private void InitPanels()
    {
        mRewardPreviewUI = FindComponent<RewardPreviewUI>("RewardPreviewUI");
        damageRankingUI = FindComponent<DamageRankingUI>("DamageRankingUI");
        damageRanking2UI = FindComponent<DamageRanking2UI>("DamageRanking2UI");
        damageRanking3UI = FindComponent<DamageRanking3UI>("DamageRanking3UI");
        battleTimeUI = FindComponent<BattleTimeUI>("BattleTimeUI");
        TeamMember = FindTransform("TeamMember").SceneObject;
        InitModes();
        InitGuildWar();
    }
}
