using System.Runtime.CompilerServices;
using GameData;
using Package;

namespace Game;

/// <summary>The chat window: the chosen channel, whether the player can speak there, and what he is about to say.</summary>
public partial class ChatUIViewModel : ViewModelBase
{
    private const int SaySomething = 502068;
    private const int LevelTooLow = 505417;
    private const int WithoutGuild = 530211;
    private const int WithoutTeam = 530210;
    private const int OnlySystem = 530212;
    private const int OnlyCalls = 530213;
    private const int ChooseSomebody = 530209;
    private const int SayTo = 530208;
    private const int NobodyChosen = 502060;

    private const string TargetColor = "f87d04";

    private readonly List<int> itemShowIds = [];

    /// <summary>Null before the chat was first opened.</summary>
    public static ChatUIViewModel? Instance { get; private set; }

    /// <summary>A bit of <see cref="ChannelBit"/>.</summary>
    public int CurrentChatChannel { get; private set; } = ChannelBit.SingleWorld;

    public ChatManager.PrivateTalk CurrentPrivateTalk { get; private set; }

    // The tabs exclude each other.

    public bool ChannelWorldOn { get; set => Choose(ref field, value, ChannelBit.SingleWorld); }
    public bool ChannelGuildOn { get; set => Choose(ref field, value, ChannelBit.Guild); }
    public bool ChannelPrivateOn { get; set => Choose(ref field, value, ChannelBit.Private); }
    public bool ChannelSystemOn { get; set => Choose(ref field, value, ChannelBit.System); }
    public bool ChannelTeamOn { get; set => Choose(ref field, value, ChannelBit.Team); }
    public bool ChannelTeamOrgOn { get; set => Choose(ref field, value, ChannelBit.TeamOrg); }

    /// <summary>Somebody has written who waits to be read.</summary>
    public bool ChannelPrivateBadge { get; set => Set(ref field, value); }

    // What can be switched for the chosen channel, and whether it has the switch.

    public bool ChannelTipOn
    {
        get;
        set
        {
            Set(ref field, value);
            ChatManager.SetChannelTipOn(CurrentChatChannel, value);
        }
    }

    public bool ChannelMaskOn
    {
        get;
        set
        {
            Set(ref field, value);
            ChatManager.SetChannelMaskOn(CurrentChatChannel, value);
        }
    }

    public bool BulletCurtainOn
    {
        get;
        set
        {
            Set(ref field, value);
            BulletCurtainManager.Instance.SetBulletCurtainOn(CurrentChatChannel, value);
        }
    }

    public bool ChannelTipOnShow { get; set => Set(ref field, value); }
    public bool ChannelMaskOnShow { get; set => Set(ref field, value); }
    public bool BulletCurtainOnShow { get; set => Set(ref field, value); }

    /// <summary>The player can speak here; if not, the tip says why.</summary>
    public bool ChatSendOn { get; set => Set(ref field, value); }
    public string ChatNoSendTip { get; set => Set(ref field, value); }
    public string ChatSendPlaceholder { get; set => Set(ref field, value); }

    /// <summary>As typed. What would be too long isn't taken.</summary>
    public string SendContent
    {
        get;
        set
        {
            var text = ChatManager.FilterItemPlaceholder(value);
            if (ChatManager.Instance.CalLengthNoContainsFace(text) > ChatManager.MAX_NUM_2_CHAR)
            {
                Toast.Show(ChatManager.TooLong);
                text = field;
            }
            Set(ref field, text);
        }
    } = "";

    /// <summary>Things that the next message shows.</summary>
    public ObservableCollection<OOItem2Show> ItemShows { get; } = new();

    /// <summary>Where nothing can be said, they wait unseen.</summary>
    public bool HasItemShows { get; set => Set(ref field, value); }

    public bool IsItemShowsFull => itemShowIds.Count >= ChatManager.MAX_NUM_2_ITEM;

    public void ShowAsModel2View(int channel)
    {
        ChannelWorldOn = channel == ChannelBit.SingleWorld;
        ChannelGuildOn = channel == ChannelBit.Guild;
        ChannelPrivateOn = channel == ChannelBit.Private;
        ChannelSystemOn = channel == ChannelBit.System;
        ChannelTeamOn = channel == ChannelBit.Team;
        ChannelTeamOrgOn = channel == ChannelBit.TeamOrg;
    }

    public void SetCurrentPrivateTalk(ChatManager.PrivateTalk target)
    {
        CurrentPrivateTalk = target;
        ChatSendPlaceholder = target.PrivateTalkUID > 0 ? Words.Of(SayTo, TextColorMgr.GetTextWithColor(target.PrivateTalkName.Plain(), TargetColor)) : Words.Of(ChooseSomebody);
    }

    public bool IsItemInShow(int id) => itemShowIds.Contains(id);

    public void Add2ItemShows(int id)
    {
        if (!IsItemInShow(id))
        {
            itemShowIds.Add(id);
            RefreshItemShows();
        }
    }

    public void Remove4ItemShows(int id)
    {
        if (itemShowIds.Remove(id))
        {
            RefreshItemShows();
        }
    }

    public void OnBtnSendUp()
    {
        if (SendContent.Length == 0 && itemShowIds.Count == 0)
        {
            return;
        }
        if (TryObey(SendContent))
        {
            SendContent = "";
        }
        else if (CheckChannelIsSendOn() && ChatManager.Instance.Send(CurrentChatChannel, SendContent, MakeDetails(), GetTarget()))
        {
            ClearInput();
        }
    }

    public void ClearInput()
    {
        itemShowIds.Clear();
        RefreshItemShows();
        SendContent = "";
    }

    public void OnBtnFriendUp() => LinkNavigationManager.OpenFriendUI();

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        IsSayOn = false;
        ChannelPrivateBadge = ChatManager.Instance.HasPrivateNews;
    }

    private void Choose(ref bool stored, bool value, int channel, [CallerMemberName] string memberName = "")
    {
        Set(ref stored, value, memberName);
        if (!value)
        {
            return;
        }
        CurrentChatChannel = channel;
        (ChannelTipOnShow, ChannelMaskOnShow) = (ChatManager.CheckIsChannelTipShow(channel), ChatManager.CheckIsChannelMaskShow(channel));
        BulletCurtainOnShow = BulletCurtainManager.CheckIsBulletCurtainShow(channel);
        BulletCurtainOn = BulletCurtainManager.CheckIsBulletCurtainOn(channel);
        (ChannelTipOn, ChannelMaskOn) = (ChatManager.CheckIsChannelTipOn(channel), ChatManager.CheckIsChannelMaskOn(channel));
        ChatNoSendTip = WhyNot(channel);
        ChatSendOn = ChatNoSendTip.Length == 0;
        HasItemShows = ChatSendOn && ItemShows.Count > 0;
        ChatSendPlaceholder = Words.Of(SaySomething);
        if (channel == ChannelBit.Private)
        {
            ChatManager.Instance.HasPrivateNews = false;
            SetCurrentPrivateTalk(default);
        }
    }

    /// <summary>What keeps the player from speaking in a channel; empty for nothing.</summary>
    private static string WhyNot(int channel) => channel switch
    {
        ChannelBit.SingleWorld when EntityWorld.Instance.EntSelf?.Lv < ChatManager.Instance.SingleWorldTalkLv => Words.Of(LevelTooLow, ChatManager.Instance.SingleWorldTalkLv),
        ChannelBit.Guild when !GuildManager.Instance.IsJoinInGuild() => Words.Of(WithoutGuild),
        ChannelBit.Team when !TeamBasicManager.Instance.IsHaveTeam() => Words.Of(WithoutTeam),
        ChannelBit.System => Words.Of(OnlySystem),
        ChannelBit.TeamOrg => Words.Of(OnlyCalls),
        _ => "",
    };

    /// <summary>The player may have left team or guild since he chose the channel.</summary>
    private bool CheckChannelIsSendOn()
    {
        var fault = CurrentChatChannel == ChannelBit.Private && GetTarget() == 0 ? Words.Of(NobodyChosen) : WhyNot(CurrentChatChannel);
        if (fault.Length > 0)
        {
            Toast.Show(fault);
        }
        return fault.Length == 0;
    }

    private long GetTarget() => CurrentChatChannel == ChannelBit.Private ? CurrentPrivateTalk.PrivateTalkUID : 0;

    private List<DetailInfo> MakeDetails() =>
        itemShowIds.ConvertAll(static id => new DetailInfo { type = DetailType.DT.Equipment, label = "", cfgId = id });

    private void RefreshItemShows()
    {
        ItemShows.Clear();
        ItemShows.Add(
            from id in itemShowIds
            where GameTables.Instance.Row<Items>(id) != null
            select new OOItem2Show { id = id, Frame = GameDataUtils.GetItemFrame(id), Icon = GameDataUtils.GetItemIcon(id) });
        HasItemShows = ChatSendOn && ItemShows.Count > 0;
    }
}
