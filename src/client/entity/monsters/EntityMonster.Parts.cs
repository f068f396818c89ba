using GameData;

namespace Game;

/// <summary>
/// Some monsters have parts that fight, are struck and die by themselves: monsters without a model, which hang on the body and
/// move with its animations. These also say who of them fights, the body included.
/// </summary>
public partial class EntityMonster
{
    private readonly List<long> componontIDs = [];

    /// <summary>The monster that it is a part of; 0 for a whole one.</summary>
    public long NoumenonID { get; private set; }

    /// <summary>It is a body with parts.</summary>
    public bool IsNoumenon => componontIDs.Count > 0;

    public bool IsComponont => NoumenonID != 0;

    public EntityMonster? Noumenon => IsComponont ? EntityWorld.Instance.GetEntityByID(NoumenonID) as EntityMonster : null;

    public bool IsNoumenonDead => IsComponont && Noumenon is not { IsDead: false };

    /// <summary>Without the body.</summary>
    public List<EntityMonster> AliveComponents =>
        [.. componontIDs.Select(EntityWorld.Instance.GetEntityByID).OfType<EntityMonster>().Where(part => !part.IsDead)];

    /// <summary>The body first, then the parts that live; a whole monster alone.</summary>
    public List<EntityMonster> AllParts => Noumenon is { } body ? body.AllParts : [this, .. AliveComponents];

    public void SwitchPart(bool isFighting)
    {
        if (!IsDead && IsFighting != isFighting)
        {
            IsFighting = isFighting;
        }
    }

    /// <summary>Parts are where their bodies are, golems where the scene has them.</summary>
    protected override void PlaceActor()
    {
        if (!IsComponont && !isGolem)
        {
            base.PlaceActor();
        }
    }

    private void CreateComponents()
    {
        if (row.mainId <= 0 || DataReader<MainMonster>.Get(row.mainId) is not { } main)
        {
            return;
        }
        var parts = main.partId.ConvertAll(typeID => LocalInstanceHandler.Instance.CreateComponentMonster(typeID, Lv, 0, Camp, ID));
        componontIDs.AddRange(parts.FindAll(id => id != 0));
        ShowPartFighting(IsFighting);
    }

    private void CreateComponentActor()
    {
        if (Noumenon?.Actor is not ActorMonster body)
        {
            return;
        }
        if (DataReader<PartMonster>.Get(row.partId) is { } part && body.AddPart(part, FixModelID) is { } actor)
        {
            SetActor(actor);
        }
        else
        {
            Log.Error($"PartId: {row.partId} 创建ComponontActor失败");
        }
    }

    /// <summary>Who doesn't fight is in nobody's way, and nothing is shown of it.</summary>
    private void ShowPartFighting(bool isFighting)
    {
        if (Actor is ActorMonster actor && (IsNoumenon || IsComponont))
        {
            actor.SetPartActive(isFighting);
            ShadowController.ShowShadow(ID, actor, !isFighting || row.shadow == 0, FixModelID);
            SetModelSundryOption();
        }
    }

    /// <summary>Some bodies die with the last of their parts.</summary>
    private void TellBodyOfDeath()
    {
        if (Noumenon is { IsDead: false } body
            && body.AliveComponents.Count == 0
            && DataReader<MainMonster>.Get(body.row.mainId) is { independent: 0 })
        {
            body.Hp = 0;
        }
    }
}
