namespace XEngineCommand;

// Effects and sounds that belong to a character.

public class FXEventCmd : BaseCommand
{
    public required AnimationEvent args;
}

public class AudioEventCmd : BaseCommand
{
    public required AnimationEvent args;
}

public class Audio2DEventCmd : BaseCommand
{
    public required AnimationEvent args;
}

/// <summary>An effect that ends with the action.</summary>
public class PlayActionFXCmd : BaseCommand
{
    public int fxID;
    public float speed = 1;
    public float rate = 1;
    public float scale;
}

public class RemoveActionFXCmd : BaseCommand;

public class ChangeSpeedActionFXCmd : BaseCommand
{
    /// <summary>The number of the action's name, as animators have it.</summary>
    public int actionID;
    public float rate = 1;
}

public class PlayBuffFXCmd : BaseCommand
{
    public List<int> fxID = [];
    public float scale;
    public int buffID;
    public int time;
}

public class RemoveBuffFXCmd : BaseCommand
{
    public int buffID;
}

public class RemoveAllFXCmd : BaseCommand;

public class ChangeAllFXLayerCmd : BaseCommand
{
    public string layer = "";
}

public class HitFXCmd : BaseCommand
{
    public int fxID;
    public float scale;
    public Transform? caster;

    /// <summary>Centimetres to the left and forwards.</summary>
    public List<int>? offsets;
}

public class BulletFXCmd : BaseCommand
{
    public int fxID;
    public float scale;
    public XPoint? point;
    public int bulletLife;

    /// <summary>Takes the bullet, the place of the hit and who was hit.</summary>
    public Action<Actor, XPoint, ActorParent>? collisionCallback;
    public bool useY;
    public List<int>? offset;
}
