namespace GameData;

/// <summary>The speeds with what buffs do to them.</summary>
public interface IClientBaseAttr
{
    int RealMoveSpeed { get; set; }
    int RealActionSpeed { get; set; }
}
