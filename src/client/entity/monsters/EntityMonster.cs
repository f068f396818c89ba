using GameData;
using Package;

namespace Game;

/// <summary>A monster: its row says how strong, how visible and how talkative it is.</summary>
public partial class EntityMonster : EntityParent
{
    private const int BuffCarrier = 1;

    private Monster row = new();

    public EntityMonster()
    {
        BattleBaseAttrs = new BattleBaseAttrs { AttrChangedDelegate = OnAttrChanged };
    }

    public override BattleBaseAttrs BattleBaseAttrs { get; }

    public override bool IsEntityMonsterType => true;

    public override int LayerEntityNumber => 3;

    public override string Name
    {
        get => row.name > 0 ? Words.Of(row.name) : "";
        set => base.Name = value;
    }

    /// <summary>Nothing shows it.</summary>
    public bool IsEternalInvisible { get; private set; }

    /// <summary>Some can't be shown again.</summary>
    public override bool IsCloseRenderer
    {
        get => base.IsCloseRenderer;
        set
        {
            if (!IsEternalInvisible && (value || !IsCloseRenderer || row.nomoreVisible < 1))
            {
                base.IsCloseRenderer = value;
            }
        }
    }

    public void OnCreate(MapObjInfo info, bool isClient, long noumenonID)
    {
        NoumenonID = noumenonID;
        OnCreate(info, isClient);
    }

    public override void SetDataByMapObjInfo(MapObjInfo? info, bool isClientCreate)
    {
        if (info == null)
        {
            return;
        }
        row = DataReader<Monster>.Get(info.typeId) ?? new Monster();
        MonsterRank = (MonsterRankType)Math.Max(row.monstertype, (int)MonsterRankType.Rookie);
        IsBuffEntity = row.buffflag == BuffCarrier;
        IsNPC = row.npcMark > 0;
        base.SetDataByMapObjInfo(info, isClientCreate);
        if (row.invisible > 0)
        {
            IsCloseRenderer = true;
            IsEternalInvisible = true;
        }
        if (IsMixEntity)
        {
            Dir = InstanceManager.GetMonsterFixBornDirection(row.monsterBornDirection, MySceneManager.Instance.CurSceneID, Pos, OwnerID, row.scenePoint);
        }
    }

    protected override ISubSystem[] CreateSubSystems() =>
        [new MonsterAIManager(), new MonsterBattleManager(), new BuffManager(), new ConditionManager(), new MonsterSkillManager(), new WarningManager()];
}
