using GameData;
using Package;

namespace Game;

/// <summary>What the server says of the guild.</summary>
public partial class GuildManager
{
    private const int SettingsSavedText = 530063;
    private const int AppliedText = 530064;
    private const int DismissedText = 530065;
    private const int LeftText = 530066;
    private const int DissolvedText = 530067;
    private const int RefusedText = 530068;
    private const int Founding = 1; // level whose price the founder pays

    /// <summary>Milliseconds for the guild's own news before the welcome.</summary>
    private const uint WelcomePause = 2000;

    protected override void AddListener()
    {
        Answer<GuildInfoNty>(OnGuildInfoNty);
        Answer<GetGuildInfoRes>(down =>
        {
            (MyGuildnfo, m_guildMemberList, MyGuildInviteSetting) = (down.baseInfo, down.members, down.setting);
            EventDispatcher.Broadcast(EventNames.UpdateGuildInfo);
        });
        NetworkManager.AddListenEvent<SetUpGuildRes>(OnSetUpGuildRes, ServerType.Data);
        Answer<InviteSettingRes>(OnInviteSettingRes);
        Answer<QueryGuildInfoRes>(OnQueryGuildInfoRes);
        Answer<SearchGuildInfoRes>(OnSearchGuildInfoRes);
        NetworkManager.AddListenEvent<MakeAnApplicationForAGuildRes>(OnApplicationRes, ServerType.Data);
        Answer<JoinGuildByRoleRes>(static _ => TellApplied());
        Answer<GuildJoinTipsNty>(OnGuildJoinTipsNty);
        AddApplicantListener();
        AddMemberListener();
        AddBuildingListener();
        AddStoveListener();
    }

    private static bool IsWait(short state) =>
        state is Status.GUILD_DISSOLVE_GUILD_CD or Status.GUILD_EXIT_GUILD_CD or Status.GUILD_SYSTEM_DISSOLVE_CD or Status.GUILD_KICK_OFF_CD;

    /// <param name="seconds">until a guild takes the player again</param>
    private static void ToastWait(int seconds) => Toast.Show(string.Format(GetTipContentByKey("wait"), TimeConverter.GetTime(seconds, TimeFormat.HHMMSS)));

    private void OnGuildInfoNty(GuildInfoNty down)
    {
        var isNew = GetGuildId() != down.baseInfo.guildId;
        (MyGuildnfo, MyMemberInfo, IsHideTitle) = (down.baseInfo, down.memberInfo, down.hidden);
        GuildTitleNotify();
        EventDispatcher.Broadcast(EventNames.OnGuildInfoNty);
        if (isNew) // else the player may have closed their cards
        {
            ActivityCenterManager.Instance.ChangeGuildFieldActivityTip(IsGuildFieldOpen);
            ActivityCenterManager.Instance.ChangeGuildWarActivityTip(GuildWarManager.Instance.GuildWarTimeStep);
        }
    }

    private void GuildTitleNotify()
    {
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            EventDispatcher.Broadcast(BillboardManager.EventNames.GuildTitle, self.ID, GetGuildTitle());
        }
    }

    private static void OnSetUpGuildRes(short state, SetUpGuildRes? down)
    {
        switch (state)
        {
            case Status.SUCCESS:
                Toast.Show(GetTipContentByKey("setup"));
                GuildSkillManager.Instance.SendGetGuildSkillReq();
                break;
            case Status.ITEM_NOT_ENOUGH_COUNT:
                StateManager.Instance.StateShow(state, GameTables.Instance.Row<GongHuiDengJi>(Founding)?.gold ?? 0);
                break;
            case Status.GUILD_NAME_ALREADY_EXIST:
                Toast.Show(GetTipContentByKey("nameprompt"));
                break;
            case var wait when IsWait(wait):
                ToastWait(down?.coolDown ?? 0);
                break;
            default:
                StateManager.Instance.StateShow(state, 0);
                break;
        }
    }

    private void OnInviteSettingRes(InviteSettingRes down)
    {
        if (MyGuildnfo is not { } guild || MyGuildInviteSetting is not { } setting)
        {
            return;
        }
        (guild.verify, guild.notice) = (down.verify, down.notice);
        (setting.verify, setting.available, setting.roleMinLv) = (down.verify, down.available, down.roleMinLv);
        Toast.Show(SettingsSavedText);
        EventDispatcher.Broadcast(EventNames.OnGuildSettingNty);
    }

    private void OnQueryGuildInfoRes(QueryGuildInfoRes down)
    {
        CanNotRequire = down.guildInfos.Count < Npage;
        var guilds = OwnApplicationGuilds ??= [];
        foreach (var guild in down.guildInfos)
        {
            if (guilds.FindIndex(known => known.guildId == guild.guildId) is >= 0 and var index)
            {
                guilds[index] = guild;
            }
            else
            {
                guilds.Add(guild);
            }
        }
        EventDispatcher.Broadcast(EventNames.UpdateGuildInfoList);
    }

    private void OnSearchGuildInfoRes(SearchGuildInfoRes down)
    {
        if (down.guildInfos.Count == 0 && down.nPage <= 1)
        {
            Toast.Show(GetTipContentByKey("search")); // the list stays as it is, and goes on
            return;
        }
        CanNotRequire = down.guildInfos.Count < Npage;
        if (down.nPage <= 1)
        {
            searchApplicationGuilds = [];
        }
        searchApplicationGuilds.AddRange(down.guildInfos.Where(guild => !searchApplicationGuilds.Exists(known => known.guildId == guild.guildId)));
        EventDispatcher.Broadcast(EventNames.UpdateSearchGuildList);
    }

    private static void OnApplicationRes(short state, MakeAnApplicationForAGuildRes? down)
    {
        switch (state)
        {
            case Status.SUCCESS:
                TellApplied();
                break;
            case Status.GUILD_IS_FULL:
                Toast.Show(GetTipContentByKey("full"));
                return;
            case var wait when IsWait(wait):
                ToastWait(down?.coolDown ?? 0);
                return;
            default:
                StateManager.Instance.StateShow(state, 0);
                break;
        }
        if (down != null && state is Status.SUCCESS or Status.ALREADY_APPLIED_FOR_THIS_GUILD)
        {
            EventDispatcher.Broadcast(EventNames.UpdateGuildInfoCoolDown, down!.guildId, down.coolDown);
        }
    }

    /// <summary>Some guilds take in whoever fits, and he is welcomed instead.</summary>
    private static void TellApplied()
    {
        if (Instance.MyGuildnfo == null)
        {
            Toast.Show(AppliedText);
        }
    }

    private static void OnGuildJoinTipsNty(GuildJoinTipsNty down)
    {
        if (down.type == GuildJoinTipsNty.TipsType.Reject)
        {
            Toast.Show(RefusedText, down.guildName.Plain());
            return;
        }
        GuildSkillManager.Instance.SendGetGuildSkillReq();
        TimerHeap.AddTimer(WelcomePause, 0, () => Toast.Show(string.Format(GetTipContentByKey("join"), down.guildName.Plain())));
    }

    private void AddApplicantListener()
    {
        Answer<GuildDataChangeNty>(down =>
        {
            if (down.changeType == GuildDataChangeNty.ChangeType.ApplicantList && CheckMemberHasPrivilege(GuildPrivilegeState.AcceptOrRefuseMember))
            {
                SendQueryApplicantInfoReq();
            }
        });
        NetworkManager.AddListenEvent<QueryApplicantInfoRes>(
            (state, down) =>
            {
                if (state == Status.GUILD_OTHER_MANAGER_DONE)
                {
                    ShowApplicants([]);
                }
                else if (state != Status.SUCCESS)
                {
                    StateManager.Instance.StateShow(state, 0);
                }
                else if (down != null)
                {
                    ShowApplicants(down.applicants);
                }
            },
            ServerType.Data);
        Answer<AcceptGuildApplicantRes>(down => ShowApplicants(down.applicants), _ => UpdateApplicants());
        Answer<RefuseGuildApplicantRes>(down => ShowApplicants(down.applicants), _ => UpdateApplicants());
        Answer<RefuseGuildApplicantNty>(static down => Toast.Show(down.reason.Plain()));
    }

    private void ShowApplicants(List<ApplicantInfo> applicants)
    {
        ApplicationPlayers = applicants;
        EventDispatcher.Broadcast(EventNames.UpdateGuildApplication);
    }

    /// <summary>With another title the player may decide about them, or no more. Whom a full guild couldn't take still waits.</summary>
    private void UpdateApplicants()
    {
        if (CheckMemberHasPrivilege(GuildPrivilegeState.AcceptOrRefuseMember))
        {
            SendQueryApplicantInfoReq();
            return;
        }
        ApplicationPlayers = null;
        EventDispatcher.Broadcast(EventNames.UpdateGuildApplication);
    }

    private void AddMemberListener()
    {
        Answer<KickOffGuildMemberRes>(down =>
        {
            if (m_guildMemberList?.RemoveAll(member => member.roleId == down.roleId) > 0)
            {
                MyGuildnfo!.memberSize--;
                EventDispatcher.Broadcast(EventNames.UpdateGuildMemberList);
                SendGetGuildInfoReq(); // it is weaker now
            }
        });
        Answer<KickedOffGuildNty>(down =>
        {
            if (down.roleId == EntityWorld.Instance.EntSelf?.ID)
            {
                Leave(DismissedText);
            }
        });
        Answer<GuildExitRes>(_ => Leave(LeftText));
        Answer<DissolveGuildRes>(_ => Leave(DissolvedText));
        Answer<DissolveGuildNty>(_ => Leave(0));
        Answer<AppointMemberRes>(down =>
        {
            if (MyMemberInfo is { } self)
            {
                SetTitle(self.roleId, down.myTitles);
            }
            SetTitle(down.roleId, down.titles);
            EventDispatcher.Broadcast(EventNames.OnGuildInfoChangeNty);
        });
        Answer<AppointMemberNty>(down =>
        {
            SetTitle(down.roleId, down.titles);
            EventDispatcher.Broadcast(EventNames.OnGuildInfoChangeNty);
        });
        Answer<UpgradeGuildRes>(down =>
        {
            Toast.Show(GetTipContentByKey("UpdateSuccessful"));
            if (MyGuildnfo is { } guild)
            {
                (guild.lv, guild.guildFund) = (down.guildLv, down.fund);
                EventDispatcher.Broadcast(EventNames.OnUpgradeGuildRes);
            }
        });
        Answer<GuildTitleSetRes>(down =>
        {
            IsHideTitle = down.hidden;
            GuildTitleNotify();
        });
    }

    /// <param name="text">0 for nothing to say</param>
    private void Leave(int text)
    {
        ClearGuildInfo();
        if (text > 0)
        {
            Toast.Show(text);
        }
        EventDispatcher.Broadcast(EventNames.OnDissolveGuildRes);
        EventDispatcher.Broadcast(EventNames.UpdateGuildApplication); // the town offers nobody any more
        GuildTitleNotify();
        ActivityCenterManager.Instance.ChangeGuildFieldActivityTip(false);
        ActivityCenterManager.Instance.ChangeGuildWarActivityTip(GuildWarManager.Instance.GuildWarTimeStep);
    }

    private void SetTitle(long roleId, List<MemberTitleType.MTT> titles)
    {
        if (titles is not [var title, ..])
        {
            return;
        }
        if (title == MemberTitleType.MTT.Chairman && MyGuildnfo is { } guild)
        {
            guild.chairmanId = roleId;
        }
        if (GetMember(roleId) is { } member)
        {
            Put(member);
        }
        if (MyMemberInfo is { } self && self.roleId == roleId)
        {
            var isNew = Title != title;
            Put(self);
            GuildTitleNotify();
            if (isNew)
            {
                UpdateApplicants();
            }
        }

        void Put(MemberInfo info)
        {
            info.title.Clear();
            info.title.Add(title);
        }
    }
}
