using GameData;

namespace Game;

/// <summary>A mode of the game. It says what each step of entering, playing and leaving looks like; the instance manager says when.</summary>
public partial class InstanceParent
{
    protected InstanceType type = InstanceType.None;

    public InstanceType Type => type;

    /// <summary>The row of the instance that runs; null in the town.</summary>
    public FuBenJiChuPeiZhi InstanceData { get; set; }

    /// <summary>Names what the coming scene needs.</summary>
    public virtual void PreLoadData(int sceneID)
    {
    }

    /// <summary>The scene is there and the player's role stands in it.</summary>
    public virtual void SetCommonLogic()
    {
    }

    /// <summary>The server has placed the player's role.</summary>
    public virtual void SelfInitEnd(EntitySelf self) => InstanceManager.SelfPositionGot();
}
