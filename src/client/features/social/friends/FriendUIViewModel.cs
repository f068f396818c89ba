using GameData;
using Package;
using static Game.OOFriendInfoUnit;

namespace Game;

/// <summary>The friends' window: friends, those who want to be, whom one can ask, and whom one has blocked.</summary>
public partial class FriendUIViewModel : ViewModelBase
{
    private const string CountColor = "f0c96a";
    private const int UsualBatch = 3;

    private static readonly int[] TabNames = [502022, 88880005, 502024, 502025];

    /// <summary>Kept when the window closes.</summary>
    private static FriendUIStatus status = FriendUIStatus.Friend;

    public enum FriendUIStatus
    {
        Friend = 1,
        Ask = 2,
        Add = 3,
        Black = 4,
    }

    /// <summary>Null before the window was first opened.</summary>
    public static FriendUIViewModel? Instance { get => field ? field : null; private set; }

    /// <summary>The chosen tab; setting it fills the window.</summary>
    public static FriendUIStatus UIStatus
    {
        get => status;
        set
        {
            status = value;
            Refresh();
        }
    }

    public ObservableCollection<OOButtonToggle2SubUI> SubChannels { get; } = [];

    /// <summary>Of every tab but the search.</summary>
    public ObservableCollection<OOFriendInfoUnit> FriendInfoUnits { get; } = [];

    public ObservableCollection<OOFriendInfoUnit> FriendInfoFinds { get; } = [];

    public ObservableCollection<OOFriendInfoUnit> FriendRecommends { get; } = [];

    public bool FriendInfosUIVisibility { get; set => Set(ref field, value); }

    public bool FriendFindsUIVisibility { get; set => Set(ref field, value); }

    public bool FriendRecommendsUIVisibility { get; set => Set(ref field, value); }

    public bool ShowFriendTip { get; set => Set(ref field, value); }

    public string FriendNum { get; set => Set(ref field, value); } = "";

    /// <summary>Why the list is empty.</summary>
    public string FriendTip
    {
        get;
        set
        {
            Set(ref field, value);
            ShowFriendTip = value.Length > 0;
        }
    } = "";

    /// <summary>For who has changed the lists; nothing while the window is closed.</summary>
    public static void Refresh()
    {
        if (Instance is { IsActiveAndEnabled: true } window)
        {
            window.Fill();
        }
    }

    /// <summary>Friends in the game first, then the stronger ones.</summary>
    public static int FriendSortCompare(BuddyInfo a, BuddyInfo b) =>
        a.online != b.online ? b.online.CompareTo(a.online) : b.fighting.CompareTo(a.fighting);

    /// <param name="channel">the tab's index</param>
    public void SetChannel(int channel)
    {
        foreach (var tab in SubChannels)
        {
            tab.SetIsToggleOn(tab.ToggleIndex == channel);
        }
        UIStatus = (FriendUIStatus)(channel + 1);
    }

    public void UpdateFindFriends(List<BuddyInfo>? found)
    {
        Fill(FriendInfoFinds, found ?? [], false);
        FriendUIView.Instance?.UpdateRecommendsPanelPosition(FriendInfoFinds.Count > 0);
    }

    /// <summary>They were looked up for another role.</summary>
    public void ForgetStrangers()
    {
        FriendRecommends.Clear();
        UpdateFindFriends(null);
    }

    /// <summary>False when the role isn't among those found.</summary>
    public bool DelAnimOfFindFriends(long uid)
    {
        var row = FriendInfoFinds.FirstOrDefault(row => row.FriendUID == uid);
        row?.CallAction = true;
        return row != null;
    }

    public void DropProposal(long uid)
    {
        FriendRecommends.Remove(FriendRecommends.Where(row => row.FriendUID == uid));
        UpdateRecommendsPanelActive();
    }

    /// <summary>Others of those whom the server has proposed.</summary>
    public void RandomShowRecommendsFriends()
    {
        if (FriendManager.Instance.m_recommendInfo is not { } proposed)
        {
            return;
        }
        var mixed = proposed.ToArray();
        Random.Shared.Shuffle(mixed);
        Fill(FriendRecommends, mixed.Take(DataReader<TuiJianHaoYou>.DataList.FirstOrDefault()?.displayNumber ?? UsualBatch), true);
        UpdateRecommendsPanelActive();
    }

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
        for (var i = 0; i < TabNames.Length; i++)
        {
            SubChannels.Add(new OOButtonToggle2SubUI { ToggleIndex = i, Name = Words.Of(TabNames[i]), Action2CallBack = static tab => UIStatus = (FriendUIStatus)(tab + 1) });
        }
        IsAsksTipOn(FriendManager.Instance.IsAsksTipOn);
    }

    protected override void AddListeners() => Listen<bool>(FriendManagerEvents.IsAsksTipOn, IsAsksTipOn);

    protected override void OnEnable()
    {
        base.OnEnable();
        SetChannel((int)UIStatus - 1);
    }

    private static void Fill(ObservableCollection<OOFriendInfoUnit> rows, IEnumerable<BuddyInfo> people, bool isRecommended)
    {
        rows.Clear();
        foreach (var info in people)
        {
            rows.Add(Of(info, FriendManager.Instance.IsRelationOfBuddy(info.id) ? UnitType.AddIsFriend : UnitType.AddNotFriend, isRecommended));
        }
    }

    private void IsAsksTipOn(bool isOn) => SubChannels.GetItem((int)FriendUIStatus.Ask - 1)?.IsTip = isOn;

    private void Fill()
    {
        FriendFindsUIVisibility = UIStatus == FriendUIStatus.Add;
        FriendInfosUIVisibility = !FriendFindsUIVisibility;
        UpdateRecommendsPanelActive();
        var manager = FriendManager.Instance;
        switch (UIStatus)
        {
            case FriendUIStatus.Friend:
                var friends = manager.GetFriends();
                friends.Sort(FriendSortCompare);
                Fill(friends, UnitType.Friend, 530256, 502082, "friend_limit_i");
                break;
            case FriendUIStatus.Ask:
                Fill(manager.GetAsks(), UnitType.Ask, 530257, 502083, "friend_invite_limit_i");
                break;
            case FriendUIStatus.Black:
                Fill(manager.GetBlacks(), UnitType.Black, 530258, 502084);
                break;
        }
    }

    /// <param name="limit">the setting that says how many there can be</param>
    private void Fill(List<BuddyInfo> people, UnitType kind, int caption, int emptyTip, string? limit = null)
    {
        FriendInfoUnits.Clear();
        people.ForEach(info => FriendInfoUnits.Add(Of(info, kind)));
        FriendNum = Words.Of(caption) + TextColorMgr.GetTextWithColor($"{people.Count}", CountColor) + (limit == null ? "" : $"/{GlobalNumbers.Get(limit)}");
        FriendTip = people.Count == 0 ? Words.Of(emptyTip) : "";
    }

    private void UpdateRecommendsPanelActive() => FriendRecommendsUIVisibility = FriendFindsUIVisibility && FriendRecommends.Count > 0;
}
