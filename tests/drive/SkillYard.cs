using System.Globalization;
using System.Numerics;
using Engine;
using Game;
using GameData;
using Package;
using Play;
using Vector2 = System.Numerics.Vector2;

namespace Drive;

/// <summary>Tries skills in the yard on those who only stand there, and says what each did to whom.</summary>
internal sealed class SkillYard(Person player, Action<string> take)
{
    private const int Yard = 10198;
    private const int Dummy = 31001;
    private const int FirstPlace = 11;
    private const int Moments = 4;

    /// <summary>Metres ahead of the role and to its right.</summary>
    private static readonly Dictionary<string, Vector2> Places = new()
    {
        ["near"] = new(1.6f, 0),
        ["ahead"] = new(3.6f, 0.2f),
        ["far"] = new(6.5f, -0.2f),
        ["right"] = new(1, 2.2f),
        ["fifth"] = new(5, 0),
        ["behind"] = new(-2, 0),
    };

    private readonly List<string> heard = [];
    private readonly Dictionary<long, string> names = [];
    private float begin;
    private Vector3 home;

    private static EntitySelf Self => EntityWorld.Instance.EntSelf!;

    private static List<EntityMonster> Dummies => [.. EntityWorld.Instance.GetEntities<EntityMonster>().Values.OfType<EntityMonster>().Where(static monster => monster is { IsDead: false, Actor: not null })];

    /// <param name="skills">of one career</param>
    /// <param name="isStruck">the others strike meanwhile, for skills that wait for it</param>
    public void Try(int[] skills, int level, float seconds, bool isStruck)
    {
        Enter(skills, level);
        EventDispatcher.AddListener<BattleAction_Bleed, bool>(BattleActionEvent.Bleed, OnBleed);
        EventDispatcher.AddListener<BattleAction_Treat, bool>(BattleActionEvent.Treat, OnTreat);
        EventDispatcher.AddListener<BattleAction_AddBuff, bool>(BattleActionEvent.AddBuff, OnBuff);
        foreach (var skill in skills)
        {
            Cast(skill, seconds, isStruck);
        }
        EventDispatcher.RemoveListener<BattleAction_Bleed, bool>(BattleActionEvent.Bleed, OnBleed);
        EventDispatcher.RemoveListener<BattleAction_Treat, bool>(BattleActionEvent.Treat, OnTreat);
        EventDispatcher.RemoveListener<BattleAction_AddBuff, bool>(BattleActionEvent.AddBuff, OnBuff);
    }

    private void Enter(int[] skills, int level)
    {
        var career = skills[0].ToString(CultureInfo.InvariantCulture)[0] - '0';
        InstanceManager.ChangeInstanceManager(Yard, true);
        InstanceManager.SimulateEnterField((int)InstanceType.ClientTest, null);
        List<BattleSkillInfo> known = [.. skills.Select((skill, place) => new BattleSkillInfo { skillIdx = FirstPlace + place, skillId = skill, skillLv = level })];
        var self = LocalInstanceHandler.Instance.CreateSelfInfo(
            Yard, career, DataReader<RoleCreate>.Get(career)!.modle, ChangeCareerInstanceManager.GetDecorations(career), [], known);
        InstanceManager.SimulateSwicthMap(Yard, self, null, 0);
        player.WaitFor("the fight", static () => LocalInstanceHandler.Instance.LocalTime > 0, 60);
        player.WaitFor("the first wave", static () => Dummies.Count >= 3, 60);
        for (var more = Dummies.Count; more < Places.Count; more++)
        {
            LocalInstanceHandler.Instance.SummonMonster(Dummy, Self.Lv, 0, Dummies[0].Camp, Self.Actor!.FixTransform.Position + new Vector3(4, 0, 4));
        }
        player.WaitFor("all of them", static () => Dummies.Count >= Places.Count, 20);
        player.Step(30);
        InstanceManager.IsAIThinking = false;
        home = Self.Actor!.FixTransform.Position;
    }

    private void Cast(int skill, float seconds, bool isStruck)
    {
        Arrange();
        InstanceManager.IsAIThinking = isStruck;
        if (isStruck)
        {
            player.WaitFor("a blow", static () => Dummies.Exists(static dummy => dummy.Actor!.CurActionStatus.StartsWith("attack", StringComparison.Ordinal)), 20);
        }
        heard.Clear();
        begin = FrameClock.Time;
        var isCast = Self.GetSkillManager()!.ClientCastSkillByID(skill);
        var before = Dummies.ToDictionary(static dummy => dummy.ID, static dummy => dummy.Actor!.FixTransform.Position);
        for (var moment = 1; moment <= Moments; moment++)
        {
            var until = begin + (moment == Moments ? seconds : 0.12f + (moment * moment * 0.16f));
            player.WaitFor("the moment", () => FrameClock.Time >= until, 60);
            if (moment < Moments)
            {
                take($"{skill}-{moment}");
            }
        }
        InstanceManager.IsAIThinking = false;
        var moved = Dummies.Select(dummy => (Name: names[dummy.ID], By: Vector3.Distance(dummy.Actor!.FixTransform.Position, before[dummy.ID]))).Where(static move => move.By > 0.3f);
        Console.WriteLine($"== {skill} {Words.Of(DataReader<Skill>.Get(skill)!.name)} {(isCast ? "" : "NOT CAST")}");
        foreach (var (what, index) in heard.GroupBy(static what => what).Select(static (group, index) => ($"{group.Key}{(group.Count() > 1 ? $" x{group.Count()}" : "")}", index)))
        {
            Console.Write(what + "; ");
        }
        Console.WriteLine($"went {Vector3.Distance(Self.Actor!.FixTransform.Position, home):0.0}; moved " + string.Join(", ", moved.Select(static move => $"{move.Name} {move.By:0.0}")));
    }

    private void Arrange()
    {
        player.Step(30);
        var self = Self.Actor!;
        var spirits = LocalInstanceHandler.Instance;
        self.FixTransform.Position = home;
        names.Clear();
        names[Self.ID] = "self";
        foreach (var (dummy, place) in Dummies.Zip(Places))
        {
            dummy.Actor!.FixTransform.Position = self.FixTransform.Position + self.FixTransform.Forward * place.Value.X + self.FixTransform.Right * place.Value.Y;
            spirits.SetSpiritCurHp(dummy, 900_000);
            names[dummy.ID] = place.Key;
        }
        spirits.SetSpiritCurHp(Self, Self.RealHpLmt / 2);
        Self.AITarget = Dummies[1];
        Self.SetValue(GameData.AttrType.ActPoint, 100);
        player.Step(20);
    }

    private string Name(long id) => names.GetValueOrDefault(id, "?");

    private void OnBleed(BattleAction_Bleed data, bool isServerData) =>
        heard.Add($"{Name(data.bleedSoldierId)} -{(float)data.bleedHp / Self.Atk:0.0}{(data.isCrt ? "!" : "")}");

    private void OnTreat(BattleAction_Treat data, bool isServerData) => heard.Add($"{Name(data.beTreatedSoldierId)} +{100f * data.treatHp / Self.RealHpLmt:0.0}%");

    private void OnBuff(BattleAction_AddBuff data, bool isServerData) => heard.Add($"{Name(data.targetId)} has {data.buffId}");
}
