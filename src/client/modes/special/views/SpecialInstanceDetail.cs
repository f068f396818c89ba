using GameData;
using Package;

namespace Game;

/// <summary>The page of one special fight: where it is, what it asks, what it brings, and the way in.</summary>
public class SpecialInstanceDetail : BaseUIBehaviour
{
    private const int NoBuffText = 502329;
    private const int NobodyText = 530196;

    private static readonly Dictionary<SpecialFightMode, int> Titles = new()
    {
        [SpecialFightMode.Hold] = 513507,
        [SpecialFightMode.Protect] = 513505,
        [SpecialFightMode.Save] = 513506,
        [SpecialFightMode.Expericence] = 502322,
    };

    private SpecialFightMode currentMode;
    private ListPool DropInfoItem;

    private SpecialFightModeGroup currentGroup => SpecialFightManager.GetModeCroup(currentMode);

    public void SetInit(SpecialFightMode mode)
    {
        currentMode = mode;
        SetText("TitleText", Words.Of(Titles.GetValueOrDefault(mode)));
        OnUpdateSpecialInstanceDetailUI();
    }

    protected override void InitUI()
    {
        base.InitUI();
        DropInfoItem = FindComponent<ListPool>(nameof(DropInfoItem));
        On("BuyTimeBtn", OnClickBuyTimes);
        On("StartBtn", OnClickStart);
        On("BuffFrame", () => (UIManagerControl.Instance.OpenUI("SpecialInstanceBuffUI", UINodesManager.MiddleUIRoot) as SpecialInstanceBuffUI)?.SetModeInit(currentMode));
    }

    protected override void AddListeners()
    {
        Listen(EventNames.UpdateSpecialInstanceDetailUI, OnUpdateSpecialInstanceDetailUI);
        Listen<bool>(EventNames.TeamAotoMatchSpecial, OnTeamAotoMatch);
        Listen<bool>(EventNames.TeamAotoMatchError, OnTeamAotoMatchError);
    }

    /// <summary>Others are being looked for. Searches that began elsewhere have their own window.</summary>
    private void OnTeamAotoMatch(bool isQuick)
    {
        if (SceneObject.ActiveInHierarchy && !isQuick)
        {
            TeamManager.Instance.OpenQuickMatchUI();
        }
    }

    private void OnTeamAotoMatchError(bool isQuick)
    {
        if (SceneObject.ActiveInHierarchy)
        {
            TeamManager.Instance.CloseMatchUI();
            UIManagerControl.Instance.ShowToastText(Words.Of(NobodyText), 2, 2);
        }
    }

    private void OnUpdateSpecialInstanceDetailUI()
    {
        ShowPart("Buff", currentGroup == SpecialFightModeGroup.Expericence);
        OnUpdateDetailUI();
        switch (SpecialFightManager.GetSpecialFightInfo(currentMode))
        {
            case DefendFightModeInfo info:
                ShowTimes(info.todayCanChallengeTimes);
                break;
            case SpecialFightInfo info:
                ShowTimes(info.m_RestTimes);
                OnUpdateBuff(info.m_BuffIds.LastOrDefault());
                break;
        }
    }

    private void ShowTimes(int left)
    {
        SetText("InstanceTimesNum", left.ToString());
        ShowPart("BuyTimeBtn", left < 1);
    }

    private void OnUpdateDetailUI()
    {
        if (SpecialFightManager.GetSpecialFightCommonTableData(currentMode) is not { } data)
        {
            return;
        }
        if (GameTables.Instance.Row<Icon>(data.picture) is { } picture)
        {
            ResourceManager.SetTexture(FindComponent<RawImage>("InstanceRawImage"), picture.icon);
        }
        DropInfoItem.Create(data.itemIDs.Count, index =>
            DropInfoItem.GetItemComponent<RewardItem>(index).SetRewardItem(data.itemIDs[index], data.itemNums.ElementAtOrDefault(index)));
        SetText("DescribtionContent", Words.Of(data.descID));
    }

    /// <summary>The last blessing that waits for the next fight.</summary>
    private void OnUpdateBuff(int buffId)
    {
        var buff = GameTables.Instance.Row<FZengYibuffPeiZhi>(buffId);
        ShowPart("BuffNoIcon", buff == null);
        ShowPart("BuffIcon", buff != null);
        SetText("TextBuffName", Words.Of(buff?.descId ?? NoBuffText));
        if (buff != null)
        {
            ResourceManager.SetSprite(FindComponent<Image>("BuffIcon"), GameDataUtils.GetIcon(buff.icon));
        }
    }

    private void OnClickBuyTimes()
    {
        if (currentGroup == SpecialFightModeGroup.Expericence)
        {
            SpecialFightManager.Instance.OnBuyExperienceTimes();
        }
        else
        {
            DefendFightManager.Instance.OnBuyDefendTimes(currentMode);
        }
    }

    /// <summary>Without an entry it is the question whether to buy one.</summary>
    private void OnClickStart()
    {
        if (InstanceManagerUI.IsPetLimit() || BackpackManager.Instance.ShowBackpackFull())
        {
            return;
        }
        switch (SpecialFightManager.GetSpecialFightInfo(currentMode))
        {
            case DefendFightModeInfo { todayCanChallengeTimes: < 1 } or SpecialFightInfo { m_RestTimes: < 1 }:
                OnClickBuyTimes();
                break;
            case DefendFightModeInfo:
                DefendFightManager.Instance.StartFight();
                break;
            case SpecialFightInfo:
                SpecialFightManager.Instance.ChallengeExperienceReq();
                break;
        }
    }
}
