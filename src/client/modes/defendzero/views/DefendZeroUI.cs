using GameData;
using Package;

namespace Game;

/// <summary>The way to the defence of the city: what it is about, how hard it is to be, and what each difficulty brings.</summary>
public class DefendZeroUI : UIBase<DefendZeroUI>
{
    private const int Header = 110050;

    // Words.
    private const int MakeTeamQuestion = 530229;
    private const int TimesText = 530230;

    private ChoiceList<DefendDifficultItem, guardDungeon> difficulties;
    private ListPool rewards;

    /// <summary>It stays from one showing to the next.</summary>
    private int chosen;

    private static TeamBasicManager Teams => TeamBasicManager.Instance;

    private static DefendZeroManager Manager => DefendZeroManager.Instance;

    protected override void Preprocessing() => isEndNav = true;

    protected override void InitUI()
    {
        base.InitUI();
        difficulties = new(FindComponent<ListPool>("DifficultPanel"), static (item, row) => item.SetData(row), RefreshUI);
        rewards = FindComponent<ListPool>("Rewards");
        On("QuickEnterBtn", OnClickQuickEnterBtn);
        On("FindTeamBtn", () => WithDungeon(static row => Teams.OpenSeekTeamUI(DungeonType.ENUM.DefendZerocity, row.id, null)));
        On("BeginBtn", () => WithDungeon(static row => Teams.OnClickStart(DungeonType.ENUM.DefendZerocity, null, () => Manager.SendEnterZerocityReq(row))));
        On("MyTeamBtn", () => WithDungeon(static row => Teams.ShowTeamFor(DungeonType.ENUM.DefendZerocity, [row.id])));
    }

    protected override void AddListeners()
    {
        Listen(EventNames.CreateTeamSuccess, RefreshBtnState);
        Listen(EventNames.LeaveTeamNty, RefreshBtnState);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Header);
        (OpenPage("ChangePetChooseUI", "Pets") as ChangePetChooseUI)?.RefreshUI();
        SetText("ContentText", string.Join('\n', Manager.SystemDesc.Select(static id => Words.Of(id)).Where(static line => line != "")));
        SetText("txTimes", Words.Of(TimesText, Manager.MaxTimes - Manager.DefendTimes));
        difficulties.Show(DataReader<guardDungeon>.DataList, chosen);
        RefreshBtnState();
    }

    private void RefreshUI(guardDungeon row)
    {
        chosen = DataReader<guardDungeon>.DataList.ToList().IndexOf(row);
        rewards.Create(row.rewardId.Count, index => rewards.GetItemComponent<RewardItem>(index).SetRewardItem(row.rewardId[index], 0));
    }

    private void RefreshBtnState()
    {
        ShowPart("HaveTeamButtons", Teams.IsHaveTeam());
        ShowPart("NoTeamButtons", !Teams.IsHaveTeam());
    }

    private void WithDungeon(Action<guardDungeon> action)
    {
        if (difficulties.Chosen is { } row)
        {
            action(row);
        }
    }

    private void OnClickQuickEnterBtn() => WithDungeon(static row =>
    {
        if (!Teams.IsHaveTeam())
        {
            Dialog.Ask(MakeTeamQuestion, () => Teams.OnMakeTeamByDungeonType(DungeonType.ENUM.DefendZerocity, [row.id], SystemID.DefendZero));
        }
    });
}
