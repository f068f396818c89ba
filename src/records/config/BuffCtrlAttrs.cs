namespace GameData;

/// <summary>How an element changes the buffs that an entity lays on others.</summary>
public sealed class BuffCtrlAttrs(int elemType)
{
    /// <summary>1 water, 2 thunder.</summary>
    public int ElemType { get; } = elemType;

    /// <summary>Per mille on top of the buff's chance.</summary>
    public int AddProbAddAmend { get; set; }

    /// <summary>Milliseconds on top of its time.</summary>
    public int DurTimeAddAmend { get; set; }
}
