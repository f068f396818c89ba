using GameData;
using Package;

namespace Game;

/// <summary>
/// The waves. All monsters are chosen before the first comes; they appear in their time, as long as the field has room, and
/// the next wave begins when those have died who hold it back.
/// </summary>
public sealed partial class LocalInstanceHandler
{
    private const int MonsterCamp = 3;

    // Whose level a row takes.
    private const int LevelOfPlayer = 1;
    private const int LevelOfInstance = 2;

    // What a row names.
    private const int OneKind = 1;
    private const int RandomKinds = 2;
    private const int Image = 3;

    // When a row's monsters begin to come.
    private const int WithTheWave = 1;
    private const int WhenSomebodyIsNear = 2;

    private readonly List<LocalMonsterGenerator> generators = [];
    private readonly List<LocalMonster> monsters = [];

    /// <summary>They wait for room.</summary>
    private readonly List<LocalMonster> blocked = [];
    private readonly List<uint> generateTimers = [];
    private int maxBatches;

    // What the monsters in the field weigh, and how much they may.
    private int currentMonsterMass;
    private int maxMonsterMass;

    /// <summary>Counted from 1; after the last one more.</summary>
    public int CurrentBatch { get; private set; } = 1;

    /// <summary>Each type once.</summary>
    public List<int> GetPreloadMonsterIDs() =>
        monsters.Where(monster => monster.Row.refreshType != Image).Select(monster => monster.Info.typeId).Distinct().ToList();

    /// <summary>Who of the waves has something to say, as long as they live.</summary>
    public Dictionary<long, MonsterRefresh> GetCurrentNPCList() =>
        monsters.Where(monster => monster is { IsAlive: true, Row.npcBorn: 1 }).ToDictionary(monster => monster.ID, monster => monster.Row);

    /// <summary>Who comes with something to say says it as soon as it is seen.</summary>
    public void LetGreet(EntityMonster monster)
    {
        if ((monster.IsClientCreate ? monsters.Find(other => other.ID == monster.ID)?.Row : FindRowOfServer(monster.TypeID)) is not { } row)
        {
            return;
        }
        var bubbles = BubbleDialogueManager.Instance;
        if (row.dialogue.Count > 0
            && monster.Actor is { } actor
            && DataReader<AvatarModel>.Get(monster.FixModelID) is { } model
            && bubbles.AddBubbleDialogueLimit(actor.FixTransform, model.height_HP, monster.ID, row.dialogueMonster))
        {
            bubbles.SetContentsBySequence(monster.ID, row.dialogue, row.dialogueTime, 0);
        }
        if (row.npcBorn == 1)
        {
            bubbles.BubbleDialogueTriggerNPCBorn(row, monster.ID);
        }
    }

    /// <summary>Of whom the server lets come, only the kind tells which row it belongs to.</summary>
    private static MonsterRefresh? FindRowOfServer(int typeID) => (InstanceManager.CurrentInstance.InstanceData?.refreshId ?? [])
        .SelectMany(static wave => DataReader<BoCiBiao>.Get(wave)?.monsterRefreshId ?? [])
        .Select(static id => DataReader<MonsterRefresh>.Get(id))
        .FirstOrDefault(row => row?.monster == typeID);

    private void SetMonster(List<int> batches, int maxMass, int monsterRefreshAppointedLevel)
    {
        maxBatches = batches.Count;
        maxMonsterMass = maxMass;
        for (var batch = 1; batch <= batches.Count; batch++)
        {
            foreach (var id in DataReader<BoCiBiao>.Get(batches[batch - 1])?.monsterRefreshId ?? [])
            {
                if (DataReader<MonsterRefresh>.Get(id) is { } row)
                {
                    generators.Add(new LocalMonsterGenerator(row, batch, ChooseMonsters(row, batch, monsterRefreshAppointedLevel)));
                }
            }
        }
        monsters.AddRange(generators.SelectMany(generator => generator.Monsters));
    }

    private List<LocalMonster> ChooseMonsters(MonsterRefresh row, int batch, int monsterRefreshAppointedLevel)
    {
        var self = EntityWorld.Instance.EntSelf;
        var level = row.refreshLv switch
        {
            LevelOfPlayer => self?.Lv ?? 1,
            LevelOfInstance => monsterRefreshAppointedLevel,
            _ => row.monsterLv,
        };
        var camp = row.selfType == LocalMonster.Friendly ? self?.Camp ?? 0 : MonsterCamp;
        var result = new List<LocalMonster>();
        if (row.refreshType == Image && self != null)
        {
            result.Add(new LocalMonster(CreateImageInfo(self, row, level, camp), row, batch, row.bornDelay));
        }
        foreach (var order in GetOrders(row))
        {
            if (CreateMonsterInfo(order.TypeID, level, 0, camp, row.target == LocalMonster.Boss, spawnPoints.Take(order.BornPoint)) is { } info)
            {
                result.Add(new LocalMonster(info, row, batch, order.Time + row.bornDelay));
            }
        }
        return result;
    }

    /// <summary>The player's equal in skill, but as tough as the row's monster: whoever strikes as hard as he bears is gone in seconds.</summary>
    private MapObjInfo CreateImageInfo(EntitySelf self, MonsterRefresh row, int level, int camp)
    {
        var image = LocalDimensionPlayerInfoCreator.CreateSelfCopyMapObjInfo(self, poolID++, sceneID, row.bornPoint, 0, false, false, []);
        image.battleInfo.camp = camp;
        if (DataReader<Monster>.Get(row.monster) is { } type)
        {
            var strength = MonsterGrowth.Of(GameTables.Instance, type, level);
            var attrs = image.battleInfo.publicBaseInfo;
            attrs.Atk = (int)strength[AttrType.Atk];
            attrs.Defence = (int)strength[AttrType.Defence];
            attrs.HpLmt = image.battleInfo.battleBaseAttr.Hp = strength[AttrType.HpLmt];
        }
        return image;
    }

    private static IEnumerable<LocalMonsterOrder> GetOrders(MonsterRefresh row) => row.refreshType switch
    {
        OneKind => Enumerable.Range(0, row.num).Select(_ => new LocalMonsterOrder(row.monster, [row.bornPoint], Random.Shared.NextSingle() * row.time)),
        RandomKinds when DataReader<MonsterRandom>.Get(row.monster) is { } random => LocalRandomMonsters.Choose(random),
        _ => [],
    };

    /// <returns>null for a type that there isn't</returns>
    private MapObjInfo? CreateMonsterInfo(int typeID, int level, long ownerID, int camp, bool isBoss, Vector3 position, bool isFighting = true) =>
        DataReader<Monster>.Get(typeID) is { } type
            ? LocalDimensionMonsterInfoCreator.CreateMonsterMapObjInfo(poolID++, type, level, ownerID, camp, isBoss, sceneID, position, isFighting)
            : null;

    private void StartBatch(int batch)
    {
        if (batch != CurrentBatch)
        {
            EventDispatcher.Broadcast<int, EntityMonster?, string>(EventNames.BattleDialogTrigger, BattleDialogType.Wave, null, batch.ToString());
        }
        CurrentBatch = batch;
        BubbleDialogueManager.Instance.BubbleDialogueTrigger(BubbleType.MonsterRefreshTime, batch - 1);
        Log.Info($"CurrentBatch: {batch}");
        EventDispatcher.Broadcast(InstanceManagerEvent.BatchChanged, batch);
        if (batch > maxBatches)
        {
            return;
        }
        foreach (var generator in generators.FindAll(generator => generator.Batch == batch))
        {
            generator.Row.eventTwo.ForEach(GearParent.TriggerGearEvent);
            if (generator.Row.way == WithTheWave)
            {
                Generate(generator);
            }
            else if (generator.Row.way == WhenSomebodyIsNear)
            {
                generator.Trigger = Watch(generator.Row.bornPoint, generator.Row.triggerArea, (_, insider) => CheckTrigger(generator, insider));
            }
        }
        CheckBatchEnd();
    }

    private void CheckTrigger(LocalMonsterGenerator generator, List<long> insider)
    {
        if (insider.Exists(id => id == EntityWorld.Instance.EntSelf?.ID || monsters.Exists(monster => monster is { IsAlive: true, IsFriend: true } && monster.ID == id)))
        {
            generator.StopWaiting();
            generator.Row.eventOne.ForEach(GearParent.TriggerGearEvent);
            Generate(generator);
            CheckBatchEnd();
        }
    }

    private void Generate(LocalMonsterGenerator generator)
    {
        if (generator.Monsters.Count == 0)
        {
            return;
        }
        foreach (var monster in generator.Monsters)
        {
            generateTimers.Add(TimerHeap.AddTimer(monster.FlushTime, 0, TryGenerateMonster, monster));
        }
        var first = generator.Monsters.Min(monster => monster.FlushTime);
        generateTimers.Add(TimerHeap.AddTimer(first, 0, text => EventDispatcher.Broadcast(LocalInstanceEvent.DirectlyRefreshBegin, text), generator.Row.@event));
    }

    private void TryGenerateMonster(LocalMonster monster)
    {
        if (isFinished)
        {
            return;
        }
        if (currentMonsterMass >= maxMonsterMass)
        {
            blocked.Add(monster);
            return;
        }
        monster.Come();
        if (monster.Row.refreshType == Image)
        {
            spirits[monster.ID] = new LocalDimensionSpirit(monster.Info);
            EntityWorld.Instance.CreateTwin(monster.Info);
        }
        else
        {
            EnterField(monster.Info);
        }
        CheckBatchEnd();
    }

    /// <summary>Whoever the client makes has a spirit before anybody can strike it.</summary>
    private void EnterField(MapObjInfo info, long noumenonID = 0)
    {
        currentMonsterMass += GetMass(info.typeId);
        spirits[info.id] = new LocalDimensionSpirit(info);
        EntityWorld.Instance.CreateMonster(info, true, noumenonID);
    }

    /// <summary>However it died, and whoever made it.</summary>
    private void OnMonsterDie(long monsterID, int typeID)
    {
        EventDispatcher.Broadcast(LocalInstanceEvent.LocalInstanceMonsterDie, typeID);
        BattleBlackboard.Instance.MonsterDead = typeID;
        currentMonsterMass -= GetMass(typeID);
        var monster = monsters.Find(monster => monster.ID == monsterID);
        monster?.Go();
        LetBlockedCome();
        var isDecisive = killCountDown?.Count(typeID) == true;
        BattleBlackboard.Instance.IsKillCountDownEnd |= isDecisive;
        if (monster is { IsNPC: true })
        {
            BattleBlackboard.Instance.IsAnyNPCDead = true;
            BattleBlackboard.Instance.IsAllNPCDead = !monsters.Exists(other => other is { IsNPC: true, IsGone: false });
            isDecisive = true;
        }
        if (monster is { IsBoss: true } && !monsters.Exists(other => other is { IsBoss: true, IsGone: false }))
        {
            BattleBlackboard.Instance.BossDead = true;
            isDecisive = true;
        }
        if ((!isDecisive || !CheckDeadFinish()) && monster?.Batch == CurrentBatch)
        {
            CheckBatchEnd();
        }
    }

    private void LetBlockedCome()
    {
        var waiting = blocked.ToArray();
        blocked.Clear();
        foreach (var monster in waiting)
        {
            TryGenerateMonster(monster);
        }
    }

    /// <summary>A wave may also end with some of its monsters alive, as soon as they weigh little enough.</summary>
    private void CheckBatchEnd()
    {
        var current = generators.FindAll(generator => generator.Batch == CurrentBatch);
        if (isFinished
            || CurrentBatch > maxBatches
            || current.Exists(generator => generator.Trigger != null || generator.Monsters.Exists(monster => monster is { IsAlive: false, IsGone: false })))
        {
            return;
        }
        var minMass = current.Select(generator => generator.Row.minMass).DefaultIfEmpty().Max();
        if (monsters.Exists(monster => monster is { IsAlive: true, HoldsBatch: true }) && (minMass < 1 || currentMonsterMass > minMass))
        {
            return;
        }
        var next = CurrentBatch + 1;
        KillThoseBoundTo(CurrentBatch);
        // One of those deaths may have ended the wave, or the instance.
        if (!isFinished && CurrentBatch < next)
        {
            StartBatch(next);
        }
    }

    private void KillThoseBoundTo(int batch)
    {
        foreach (var monster in monsters.FindAll(monster => monster is { IsAlive: true, HoldsBatch: false } && monster.Row.dieBatch == batch))
        {
            EntityWorld.Instance.GetEntityByID(monster.ID)?.Hp = 0;
        }
    }

    private void StopGenerating()
    {
        blocked.Clear();
        generators.ForEach(generator => generator.StopWaiting());
    }

    private void ResetMonster()
    {
        StopGenerating();
        generateTimers.ForEach(TimerHeap.DelTimer);
        generateTimers.Clear();
        generators.Clear();
        monsters.Clear();
        CurrentBatch = 1;
        maxBatches = currentMonsterMass = maxMonsterMass = 0;
    }

    private static int GetMass(int typeID) => GameTables.Instance.Row<Monster>(typeID)?.mass ?? 0;
}
