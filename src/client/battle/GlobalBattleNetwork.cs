/*
 * Carries what a fight asks for, choosing the way at each call from the current communication
 * type. In the server's fights requests go out over the network; in client and mixed fights casts
 * and effects go to LocalBattle instead, and the mixed kinds also report outcomes to the server.
 * Moves, casts and assaults in the server's fights are counted in the CowardCheck, and the
 * listeners from AddListener count the answers, on which IsServerEnable rests. Casts also wait in
 * a queue until answered, which feeds ActPointUnderWay. ResetData has to empty both before a new
 * field begins.
 */
using System.Text;
using Package;
using Records;

namespace Game;

/// <summary>
/// The way of all that a fight asks for: to the server, or to the client's own battle where the client runs the fight.
/// </summary>
public class GlobalBattleNetwork : BaseSubSystemManager
{
    // What the traces of reports begin with.
    private const int EffectTrace = 13;
    private const int BuffTrace = 14;

    private readonly CowardCheck coward = new();
    /// <summary>
    /// Casts sent to the server and not yet answered, oldest first. Points is zero or negative, so
    /// casts of -30 and -20 make ActPointUnderWay -50.
    /// </summary>
    private readonly Queue<(int Skill, int Points)> unanswered = new();

    /// <summary>For the texts in reports.</summary>
    private readonly StringBuilder text = new();

    public static GlobalBattleNetwork Instance { get; } = new();

    /// <summary>Runs the fights that the server leaves to the client.</summary>
    public ILocalBattle? LocalBattle { get; set; }

    /// <summary>Whether the server keeps up, so that the player may go on fighting.</summary>
    public bool IsServerEnable => SystemConfig.IsDisableServerProBattle
        || (ClientGMManager.Instance.BattleSwitch00 ? coward.MayFight : coward.IsAllAnswered);

    /// <summary>What the latest casts take from the player's action points, which the server hasn't told yet.</summary>
    public int ActPointUnderWay => unanswered.Sum(static cast => cast.Points);

    /// <summary>
    /// Matters to IsServerEnable only while BattleSwitch00 is on; otherwise every counted request
    /// must be answered, whichever type is set.
    /// </summary>
    public CowardCheck.CowardCheckType CurCowardCheckType
    {
        get => coward.Type;
        set => coward.Type = value;
    }

    /// <summary>
    /// Read anew at each call, so a change of the fight's kind takes effect with the next request.
    /// </summary>
    private static CommunicationType Road => InstanceManager.CurrentCommunicationType;

    private static long SelfID => EntityWorld.Instance.EntSelf?.ID ?? 0;

    public override void Release() => ResetData();

    /// <summary>For a new field.</summary>
    public void ResetData()
    {
        // Both go together: answers still missing from the old field would hold the player back in
        // the new one, and old casts would go on weighing on the action points.
        coward.Reset();
        unanswered.Clear();
    }

    /// <summary>
    /// Without a role this is false even for ID 0, which a comparison with SelfID would take for
    /// the player.
    /// </summary>
    public bool CheckIsSelf(long id) => EntityWorld.Instance.EntSelf is { } self && self.ID == id;

    /// <summary>Centimetres on the ground plane, as below. The server follows the player in every kind of fight.</summary>
    public void SendMove(float theX, float theY) => SendMove(new RoleMoveReq { toPos = new Pos { x = theX, y = theY } });

    public void SendPreciseMove(float theX, float theY) => SendMove(new RolePreciseMoveToReq { toPos = new Pos { x = theX, y = theY } });

    /// <param name="isSkillNeedTrustee">the server moves the caster meanwhile</param>
    public void SendUseSkill(long casterID, int skillID, long targetID, bool isSkillNeedTrustee, Vector3 casterPos, Vector3 casterDir)
    {
        // With no fight, or in the server's fight with a caster other than the player, neither
        // branch runs and the cast goes nowhere.
        if (IsLocalRoad)
        {
            LocalBattle?.HandleUseSkill(casterID, targetID, skillID, true);
        }
        else if (IsServerRoadOf(casterID))
        {
            coward.OnSent();
            // IsServerRoadOf has made sure that EntSelf is there. A skill without a row still
            // joins the queue, with 0 points, so that its answer finds it; a positive figure
            // counts as 0 too, since only what a cast takes matters here.
            unanswered.Enqueue((skillID, GameTables.Instance.Row<GameData.Skill>(skillID) is { } skill ? Math.Min(0, EntityWorld.Instance.EntSelf!.GetActPointOf(skill)) : 0));
            Send(new UseSkillReq
            {
                targetId = targetID,
                skillId = skillID,
                willManaged = isSkillNeedTrustee ? 1 : 0,
                pos = Pos.FromScenePos(casterPos),
                vector = ToVector(casterDir * 100),
            });
            // Follows the cast itself, so the server gets the request for the skill before the one
            // for its action points.
            SendClientDriveBattleSkill(casterID, targetID, skillID);
        }
    }

    public void SendClientDriveBattleSkill(long casterID, long targetID, int skillID)
    {
        // Goes out in mixed and client fights as well, for any caster; realId tells which player's
        // client asks, or is 0 without a role.
        if (Road != CommunicationType.None)
        {
            Send(new ClientDrvBattleCalcActPointReq { fromId = casterID, toId = targetID, skillId = skillID, realId = SelfID });
        }
    }

    public void SendCancelUseSkill(long casterID, int skillID)
    {
        if (IsLocalRoad)
        {
            LocalBattle?.HandleCancelUseSkill(casterID, skillID);
        }
        else if (IsServerRoadOf(casterID))
        {
            Send(new CancelUseSkillReq { skillId = skillID });
        }
    }

    /// <param name="isClientHandle">the client found the targets, whoever the caster is</param>
    public void SendAddEffect(
        long casterID, int skillID, int effectID, List<EffectTargetInfo> targetInfos, int effectUniqueID, XPoint? basePoint, bool isClientHandle)
    {
        // The local way comes first and doesn't look at the caster. In the server's fights the
        // effect goes out for the player's own casts, and for those of others only with
        // isClientHandle.
        if (IsLocalRoad)
        {
            // The last argument is false only in the client's own fights: on this way, Mixed and
            // MixedEx are what remains. Without a LocalBattle the effect is dropped, not sent to
            // the server instead.
            LocalBattle?.HandleAddEffect(casterID, skillID, effectID, targetInfos, basePoint, effectUniqueID, Road != CommunicationType.Client);
        }
        else if (IsServerRoadOf(casterID) || (isClientHandle && InstanceManager.IsServerBattle))
        {
            var (pos, vector) = ToWire(basePoint);
            var request = new AddEffectReq
            {
                casterId = casterID,
                effectId = effectID,
                uniqueId = effectUniqueID,
                skillId = skillID,
                pos = pos,
                vector = vector,
            };
            request.targets.AddRange(targetInfos);
            Send(request);
        }
    }

    /// <summary>The effect strikes again.</summary>
    public void SendUpdateEffect(
        long casterID, int skillID, int effectID, List<EffectTargetInfo> targetInfos, int effectUniqueID, XPoint? basePoint, bool isClientHandle)
    {
        if (IsLocalRoad)
        {
            LocalBattle?.HandleUpdateEffect(casterID, skillID, effectID, targetInfos, basePoint, effectUniqueID, Road != CommunicationType.Client);
        }
        else if (IsServerRoadOf(casterID) || (isClientHandle && InstanceManager.IsServerBattle))
        {
            var (pos, vector) = ToWire(basePoint);
            // Unlike the request that adds an effect, this one names no skill and no effect ID, so
            // effectUniqueID has to tell which effect strikes.
            Send(new UpdateEffectReq { casterId = casterID, uniqueId = effectUniqueID, pos = pos, vector = vector, targets = { targetInfos } });
        }
    }

    /// <summary>A dash at a target.</summary>
    public void SendAssault(Vector3 pos, Vector3 dir, Vector3 endPosition)
    {
        if (InstanceManager.IsServerBattle)
        {
            // Paired with the listener for AssaultRes. A request counted here without such a
            // listener would stay missing until ResetData and could stop the player from fighting.
            coward.OnSent();
            Send(new AssaultReq { curPos = Pos.FromScenePos(pos), curVector = ToVector(dir), toPos = Pos.FromScenePos(endPosition) });
        }
    }

    public void SendEndAssault(Vector3 casterPos, Vector3 casterDir)
    {
        if (InstanceManager.IsServerBattle)
        {
            Send(new EndAssaultReq { pos = Pos.FromScenePos(casterPos), vector = ToVector(casterDir) });
        }
    }

    /// <param name="uniqueID">the server's number for this knock-back</param>
    public void SendEndKnock(long targetID, Vector3 targetPos, Vector3 targetDir, int uniqueID)
    {
        if (InstanceManager.IsServerBattle)
        {
            // Goes out for whichever target was knocked back, not only for the player; the
            // position and direction tell where it came to rest.
            Send(new EndKnockReq { soldierId = targetID, pos = Pos.FromScenePos(targetPos), vector = ToVector(targetDir), mgrSn = uniqueID });
        }
    }

    /// <summary>The target moves by itself again.</summary>
    public void SendEndSkillManage(long targetID, Vector3 targetPos, Vector3 targetDir, int uniqueID)
    {
        if (InstanceManager.IsServerBattle)
        {
            Send(new EndSkillManageReq { managedId = targetID, pos = Pos.FromScenePos(targetPos), vector = ToVector(targetDir), mgrSn = uniqueID });
        }
    }

    /// <summary>The role has changed into its pet.</summary>
    public void SendEndFusing(long casterID)
    {
        if (IsServerRoadOf(casterID))
        {
            Send(new EndFitActionReq());
        }
    }

    /// <summary>The player lets go of a skill that lasts as long as it is held.</summary>
    public void SendEndRepeatSkill(long casterID, int skillID)
    {
        if (IsServerRoadOf(casterID))
        {
            Send(new EndSkillPressReq { skillId = skillID });
        }
    }

    /// <summary>Reports an effect of a fight that the client runs.</summary>
    public void SendClientDriveBattleEffectDamage(
        long casterID,
        long targetID,
        int skillID,
        int effectID,
        bool isNeedCalCasterActPoint,
        bool isNeedCalTargetVp,
        List<ClientDrvBuffInfo>? casterBuffInfo,
        List<ClientDrvBuffInfo>? targetBuffInfo,
        XPoint? basePoint,
        bool isMixExForceSend,
        BattleReckoning reckoning = default)
    {
        // Mixed reports each effect, MixedEx only those with isMixExForceSend, and the other kinds
        // none. An unforced effect in MixedEx therefore ends here.
        if (Road != CommunicationType.Mixed && !(Road == CommunicationType.MixedEx && isMixExForceSend))
        {
            return;
        }
        var report = new ClientDrvBattleEffectDmgReportReq
        {
            fromId = casterID,
            toId = targetID,
            skillId = skillID,
            effectId = effectID,
            calcCasterActPoint = isNeedCalCasterActPoint,
            calcTargetVp = isNeedCalTargetVp,
            realId = SelfID,
            vertifyInfo = Describe(EffectTrace, reckoning),
            roleFightInfo = CheckIsSelf(casterID) ? DescribeSelf() : "",
        };
        // Callers may pass null for no buffs; the report then keeps an empty list.
        report.fromBuffInfos.AddRange(casterBuffInfo ?? []);
        report.toBuffInfos.AddRange(targetBuffInfo ?? []);
        // Without a base point both fields stay as the new report has them, whereas ToWire would
        // put empty objects there.
        if (basePoint != null)
        {
            (report.basePos, report.baseVec) = ToWire(basePoint);
        }
        // Comes after the buffs and the base point are filled in, so that the record is given the
        // report as it is sent.
        BattleCalculator.RecordPacket(report, report.vertifyInfo);
        Send(report);
    }

    public void SendClientDriveBattleBuffDamage(
        long casterID,
        long targetID,
        int buffID,
        bool isNeedCalTargetVp,
        List<ClientDrvBuffInfo>? casterBuffInfo,
        List<ClientDrvBuffInfo>? targetBuffInfo,
        BattleReckoning reckoning = default)
    {
        // Stricter than for effects: MixedEx sends no buff damage, and there is no way to force
        // it.
        if (Road != CommunicationType.Mixed)
        {
            return;
        }
        var report = new ClientDrvBattleBuffDmgReportReq
        {
            fromId = casterID,
            toId = targetID,
            buffId = buffID,
            calcTargetVp = isNeedCalTargetVp,
            realId = SelfID,
            vertifyInfo = Describe(BuffTrace, reckoning),
        };
        report.fromBuffInfos.AddRange(casterBuffInfo ?? []);
        report.toBuffInfos.AddRange(targetBuffInfo ?? []);
        BattleCalculator.RecordPacket(report, report.vertifyInfo);
        Send(report);
    }

    public void SendClientDrvBattleDeathNty(long targetID)
    {
        // In MixedEx the server misses unforced effects and buff damage, so it can't work out a
        // death from the reports and is told of it here.
        if (Road == CommunicationType.MixedEx)
        {
            Send(new ClientDrvBattleDeathNty { soldierId = targetID });
        }
    }

    /// <summary>
    /// Each request that raises the CowardCheck needs its answer counted here: UseSkillRes in its
    /// own handlers, the two moves and the assault through CountAnswers.
    /// </summary>
    protected override void AddListener()
    {
        Answer<BattleNty>(BattleActions.Tell);
        Answer<BattleReconnCacheEndNty>(OnBattleReconnCacheEnd);
        Answer<UseSkillRes>(
            down =>
            {
                coward.OnAnswered();
                // Drops casts up to and including the one answered: with 5, 7 and 9 waiting, an
                // answer for 7 leaves only 9. If the skill isn't in the queue, the queue ends up
                // empty.
                while (unanswered.TryDequeue(out var cast) && cast.Skill != down.skillId)
                {
                    // its request was lost with a link
                }
            },
            _ =>
            {
                coward.OnAnswered();
                // This handler has no skill to go by, so the oldest cast is taken as the one
                // meant; an empty queue does no harm.
                unanswered.TryDequeue(out var _);
            });
        CountAnswers<RoleMoveRes>();
        CountAnswers<RolePreciseMoveToRes>();
        CountAnswers<AssaultRes>();
        ShowRefusals<CancelUseSkillRes>();
        ShowRefusals<AddEffectRes>();
        ShowRefusals<UpdateEffectRes>();
        ShowRefusals<EndFitActionRes>();
        ShowRefusals<ClientDrvBattleCalcActPointRes>();
        ShowRefusals<ClientDrvBattleEffectDmgReportRes>();
        ShowRefusals<ClientDrvBattleBuffDmgReportRes>();
    }

    /// <summary>
    /// The state is ignored, so a refused request counts as answered too: what matters is that the
    /// server keeps up, not that it agrees.
    /// </summary>
    private void CountAnswers<T>() => NetworkManager.AddListenEvent<T>((_, _) => coward.OnAnswered(), ServerType.Data);

    /// <summary>Only developers see them: in the heat of a fight something is always refused.</summary>
    private static void ShowRefusals<T>() => NetworkManager.AddListenEvent<T>(
        (state, _) =>
        {
            if (state != Status.SUCCESS && SystemConfig.IsShowBattleState)
            {
                StateManager.Instance.StateShow(state, 0);
            }
        },
        ServerType.Data);

    private static void OnBattleReconnCacheEnd(BattleReconnCacheEndNty down)
    {
        // While the server still manages the role, the flag stays as it is.
        if (!down.isRoleManaging && EntityWorld.Instance.EntSelf is { } self)
        {
            self.IsSynchronizingServerBattle = false;
        }
    }

    /// <summary>
    /// Takes in MixedEx, which InstanceManager.IsLocalBattle leaves out, so the two can't stand in
    /// for each other.
    /// </summary>
    private static bool IsLocalRoad => Road is CommunicationType.Client or CommunicationType.Mixed or CommunicationType.MixedEx;

    /// <summary>In the server's fights the client speaks for nobody but its player.</summary>
    private bool IsServerRoadOf(long casterID) => InstanceManager.IsServerBattle && CheckIsSelf(casterID);

    private void SendMove(Record request)
    {
        // Moves outside the server's fights are sent uncounted, yet their answers reach the
        // CowardCheck as well. It never lets the answers exceed the requests: with 0 sent, an
        // answer leaves 0, so no credit builds up.
        if (InstanceManager.IsServerBattle)
        {
            coward.OnSent();
        }
        Send(request);
    }

    /// <summary>
    /// Joins kind, trace and change of health with underscores: kind 13, a trace of 5 and 7 and a
    /// change of -20 give 13_5_7_-20. An empty trace leaves two underscores in a row, as in
    /// 13__-20.
    /// </summary>
    private BattleVertifyInfo Describe(int kind, BattleReckoning reckoning)
    {
        text.Clear().Append(kind).Append('_');
        for (var i = 0; i < reckoning.Trace.Length; i++)
        {
            text.Append(i == 0 ? "" : "_").Append(reckoning.Trace[i]);
        }
        text.Append('_').Append(reckoning.HpChange);
        var info = new BattleVertifyInfo { casterHp = reckoning.CasterHp, targetHp = reckoning.TargetHp, testStr = text.ToString() };
        info.randIndex.AddRange(reckoning.Throws);
        return info;
    }

    /// <summary>
    /// Uses the same builder as the report's trace, which works because each turns its text into a
    /// string before the other clears it. The caller must have checked that the player's role is
    /// there.
    /// </summary>
    private string DescribeSelf()
    {
        text.Clear();
        EntityWorld.Instance.EntSelf!.GetAttrString(text);
        return text.ToString();
    }

    /// <summary>
    /// Drops the height and puts the scene's Z into y; the length is kept, not brought to 1.
    /// </summary>
    private static Package.Vector2 ToVector(Vector3 direction) => new() { x = direction.X, y = direction.Z };

    /// <summary>
    /// The direction is the scene's forward axis turned by the point's rotation, so an unturned
    /// point gives x 0 and y 1. A null point gives empty objects, not null.
    /// </summary>
    private static (Pos Pos, Package.Vector2 Vector) ToWire(XPoint? point) => point == null
        ? (new Pos(), new Package.Vector2())
        : (Pos.FromScenePos(point.position), ToVector(Vector3.Transform(Vector3.UnitZ, point.rotation)));
}
