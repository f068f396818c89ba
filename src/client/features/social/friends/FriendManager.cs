using Package;
using static Package.BuddyRelation;

namespace Game;

/// <summary>Whom the player knows: friends, people that he has blocked, and those who want to be friends.</summary>
public partial class FriendManager : BaseSubSystemManager
{
    private const int AlreadyFriend = 502069;
    private const int NobodyText = 502088;
    private const int IsBlockedText = 530219;
    private const int AskedText = 530045;
    private const int NotInFights = 530046;
    private const int AcceptedText = 530047;

    public static FriendManager Instance { get; } = new();

    /// <summary>Those who were dropped stay as strangers.</summary>
    public List<BuddyInfo> AllFriends { get; } = [];

    /// <summary>Who wait for an answer, the oldest first.</summary>
    public List<BuddyInfo> Asks { get; } = [];

    /// <summary>What was last searched for; null before.</summary>
    public List<BuddyInfo>? m_lookUpBuddys { get; private set; }

    /// <summary>Null until the server has proposed some.</summary>
    public List<BuddyInfo>? m_recommendInfo { get; private set; }

    /// <summary>Somebody waits for an answer.</summary>
    public bool IsAsksTipOn
    {
        get;
        private set
        {
            field = value;
            EventDispatcher.Broadcast(FriendManagerEvents.IsAsksTipOn, value);
            EventDispatcher.Broadcast(FriendManagerEvents.FriendBadgeTip, value);
        }
    }

    public List<BuddyInfo> GetFriends() => AllFriends.FindAll(static info => info.relation == BR.Buddy);

    public List<BuddyInfo> GetBlacks() => AllFriends.FindAll(static info => IsBlack(info.relation));

    public List<BuddyInfo> GetAsks() => Asks;

    public bool IsRelationOfBuddy(long uid) => Find(uid)?.relation == BR.Buddy;

    public bool IsRelationOfBlack(long uid) => Find(uid) is { } known && IsBlack(known.relation);

    /// <param name="nameBlur">a part of the name</param>
    public void SendLookUpBuddyInfo(string nameBlur) => Ask(new LookUpBuddyInfoReq { name = nameBlur });

    public void SendDelBuddy(long friendUId) => VitalSend(new DelBuddyReq { id = friendUId });

    public void SendMoveToBlackList(long friendUId) => VitalSend(new MoveToBlackListReq { id = friendUId });

    public void SendExcludeFromBlackList(long friendUId) => VitalSend(new ExcludeFromBlackListReq { id = friendUId });

    /// <param name="newBuddy">the game itself has proposed him</param>
    public void SendAddBuddy(long friendId, bool newBuddy = false)
    {
        if (IsRelationOfBuddy(friendId) || IsRelationOfBlack(friendId))
        {
            Toast.Show(IsRelationOfBuddy(friendId) ? AlreadyFriend : IsBlockedText);
            return;
        }
        Toast.Show(AskedText);
        AddBuddy(friendId);
        VitalSend(new AddBuddyReq { id = friendId, newBuddy = newBuddy });
    }

    public void SendApproveApplicant(long friendUId) => VitalSend(new ApproveApplicantReq { id = friendUId });

    public void SendIgnoreApplicant(long friendUId) => VitalSend(new IgnoreApplicantReq { id = friendUId });

    /// <summary>The answer opens what is to be seen of him.</summary>
    public void SendFindBuddy(long friendUId)
    {
        if (EntityWorld.Instance.EntSelf is { IsInBattle: true })
        {
            Toast.Show(NotInFights);
            return;
        }
        Ask(new FindBuddyReq { id = friendUId });
    }

    public void SendRefreshBuddyInfo() => Ask(new RefreshBuddyInfoReq());

    public void SendRecommendsInfo(int num) => Ask(new GetRecommendFriendListReq { num = num });

    public override void Init()
    {
        base.Init();
        CheckAsksTip();
    }

    public override void Release()
    {
        AllFriends.Clear();
        Asks.Clear();
        (m_lookUpBuddys, m_recommendInfo) = (null, null);
        FriendUIViewModel.Instance?.ForgetStrangers();
    }

    protected override void AddListener()
    {
        Answer<BuddyInfos>(OnBuddyInfos);
        Answer<LookUpBuddyInfoRes>(down =>
        {
            m_lookUpBuddys = down.buddyInfos;
            if (m_lookUpBuddys.Count == 0)
            {
                Toast.Show(NobodyText);
            }
            FriendUIViewModel.Instance?.UpdateFindFriends(m_lookUpBuddys);
        });
        Answer<DelBuddyRes>(static _ => { });
        Answer<MoveToBlackListRes>(down => ChangeRelation2AllFirends(down.id, down.relation));
        Answer<ExcludeFromBlackListRes>(down => ChangeRelation2AllFirends(down.id, down.relation));
        Answer<AddBuddyRes>(static _ => { });
        Answer<MakeFriendsNotify>(down =>
        {
            Add2Asks(down.info);
            FriendUIViewModel.Refresh();
        });
        Answer<ApproveApplicantRes>(down => OnAnswered(down.id));
        Answer<IgnoreApplicantRes>(down => OnAnswered(down.id));
        Answer<ApprovalNotice>(static down => FloatTextAddManager.Instance.AddFloatText($"[{down.name.Plain()}]{Words.Of(AcceptedText)}", Color.White));
        Answer<BuddyUpdateNotice>(OnBuddyUpdateNotice);
        Answer<InviteInfos>(down => down.otherInviteInfos.ForEach(Add2Asks));
        Answer<InviteAgreeInfos>(static _ => { });
        Answer<FindBuddyRes>(RoleShowUIView.Open);
        NetworkManager.AddListenEvent<RefreshBuddyInfoRes>(static (_, _) => { }, ServerType.Data); // what is new comes as a notice
        Answer<GetRecommendFriendListRes>(down =>
        {
            m_recommendInfo = down.Info;
            FriendUIViewModel.Instance?.RandomShowRecommendsFriends();
        });
    }

    private static bool IsBlack(BR relation) => relation is BR.BuddyBlack or BR.StrangerBlack;

    private BuddyInfo? Find(long uid) => AllFriends.Find(known => known.id == uid);

    /// <summary>Who wants to be friends stays, also when this list doesn't have him.</summary>
    private void OnBuddyInfos(BuddyInfos down)
    {
        down.applicants.ForEach(Add2Asks);
        AllFriends.Clear();
        foreach (var friend in down.buddies)
        {
            AllFriends.Add(friend);
            Remove2Asks(friend.id);
        }
        AllFriends.AddRange(down.blackLists);
        FriendUIViewModel.Refresh();
    }

    private void OnBuddyUpdateNotice(BuddyUpdateNotice down)
    {
        foreach (var update in down.infos)
        {
            switch (update.type)
            {
                case BuddyUpdateType.BUT.Add:
                    update.buddies.ForEach(Add2AllFriends);
                    update.buddies.ForEach(friend => Remove2Asks(friend.id));
                    break;
                case BuddyUpdateType.BUT.Del:
                    update.buddies.ForEach(Remove2AllFriends);
                    break;
                case BuddyUpdateType.BUT.Update:
                    update.buddies.ForEach(Update2AllFriends);
                    break;
            }
        }
        FriendUIViewModel.Refresh();
        EventDispatcher.Broadcast(EventNames.UpdateFriendList);
    }

    private void OnAnswered(long uid)
    {
        Remove2Asks(uid);
        FriendUIViewModel.Refresh();
    }

    private void Add2Asks(BuddyInfo info)
    {
        Remove2Asks(info.id);
        Asks.Add(info);
        CheckAsksTip();
    }

    private void Remove2Asks(long uid)
    {
        if (Asks.Find(known => known.id == uid) is { } known)
        {
            Asks.Remove(known);
            CheckAsksTip();
        }
    }

    private void CheckAsksTip() => IsAsksTipOn = Asks.Count > 0;

    private void Add2AllFriends(BuddyInfo info)
    {
        Remove2AllFriends(info);
        AllFriends.Add(info);
    }

    private void Remove2AllFriends(BuddyInfo info)
    {
        if (Find(info.id) is { } known)
        {
            AllFriends.Remove(known);
        }
    }

    /// <summary>Only answers and new friendships change a relation.</summary>
    private void Update2AllFriends(BuddyInfo info)
    {
        for (var i = 0; i < AllFriends.Count; i++)
        {
            if (AllFriends[i].id == info.id)
            {
                info.relation = AllFriends[i].relation;
                AllFriends[i] = info;
            }
        }
    }

    private void ChangeRelation2AllFirends(long uid, BR relation)
    {
        Find(uid)?.relation = relation;
        FriendUIViewModel.Refresh();
    }

    /// <summary>Whoever was asked leaves the lists of strangers.</summary>
    private void AddBuddy(long uid)
    {
        m_recommendInfo?.RemoveAll(info => info.id == uid);
        FriendUIViewModel.Instance?.DropProposal(uid);
        if (m_lookUpBuddys is not { } found)
        {
            return;
        }
        found.RemoveAll(info => info.id == uid);
        if (FriendUIViewModel.Instance?.DelAnimOfFindFriends(uid) == true)
        {
            TimerHeap.AddTimer(LeavingRow.delDuration, 0, () => FriendUIViewModel.Instance?.UpdateFindFriends(m_lookUpBuddys));
        }
    }
}

/// <summary>Each with whether it is so (bool).</summary>
public static class FriendManagerEvents
{
    public const string IsAsksTipOn = "FriendManagerEvents.IsAsksTipOn";
    public const string FriendBadgeTip = "FriendManagerEvents.FriendBadgeTip";
}
