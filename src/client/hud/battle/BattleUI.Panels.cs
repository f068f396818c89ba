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
    private DamageRanking3UITabs damageRanking3UI_TopLeftTabs;
    private RewardPreviewUI mRewardPreviewUI;

    /// <summary>The third ranking shows the servers, not the roles.</summary>
    public bool bDamageRanking3UIIsByGameID { get; private set; }

    public void ResetAllInstancePart()
    {
        ShowBattleTimeUI(false);
        ShowTeamMember(false);
        ShowDamageRankingUI(false);
        ShowDamageRanking2UI(false);
        ShowDamageRanking3UI(false);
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

    /// <summary>Where several servers fight one boss, tabs switch between the roles and the servers.</summary>
    public void ShowDamageRanking3UI(bool isShow, List<DamageRanking3Message>? rankInfo = null, DamageRanking3Message mine = default)
    {
        damageRanking3UI.SceneObject.SetActive(isShow);
        if (isShow && rankInfo != null)
        {
            damageRanking3UI.SetData(rankInfo, mine, bDamageRanking3UIIsByGameID);
        }
        var tabs = damageRanking3UI_TopLeftTabs.SceneObject;
        var hasTabs = isShow && KuaFuActivityManager.Instance.IsInKuaFu;
        if (tabs.ActiveSelf != hasTabs)
        {
            tabs.SetActive(hasTabs);
            damageRanking3UI_TopLeftTabs.Show(hasTabs, OnClickRanking3UITab);
        }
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

    public void SetRewardPreviewDefaultExpText(long defaultNum)
    {
        if (mRewardPreviewUI.SceneObject.ActiveSelf)
        {
            mRewardPreviewUI.SetDefaultExpText(defaultNum);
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

    private void OnClickRanking3UITab(bool isByServer)
    {
        if (bDamageRanking3UIIsByGameID != isByServer)
        {
            bDamageRanking3UIIsByGameID = isByServer;
            WorldBossInstance.Instance.TryUpdateRankInfo();
        }
    }

    private void InitPanels()
    {
        mRewardPreviewUI = FindComponent<RewardPreviewUI>("RewardPreviewUI");
        damageRankingUI = FindComponent<DamageRankingUI>("DamageRankingUI");
        damageRanking2UI = FindComponent<DamageRanking2UI>("DamageRanking2UI");
        damageRanking3UI = FindComponent<DamageRanking3UI>("DamageRanking3UI");
        damageRanking3UI_TopLeftTabs = FindComponent<DamageRanking3UITabs>("DamageRanking3UITab");
        battleTimeUI = FindComponent<BattleTimeUI>("BattleTimeUI");
        TeamMember = FindTransform("TeamMember").SceneObject;
        InitModes();
        InitGuildWar();
    }
}
