namespace Practice;

/// <summary>The mounts of a role, one of a kind: the kind is its id.</summary>
public sealed class OwnedMounts
{
    public List<OwnedMount> All { get; set; } = [];

    /// <summary>0 on foot.</summary>
    public int Ridden { get; set; }
    public int RiddenLast { get; set; }

    /// <summary>The one that makes its owner stronger, whichever is ridden; 0 for none.</summary>
    public int Active { get; set; }

    public OwnedMount? Of(int kind) => All.Find(mount => mount.Kind == kind);
}

public sealed class OwnedMount
{
    public int Kind { get; set; }
    public int Grade { get; set; } = 1;
    public int Level { get; set; } = 1;

    /// <summary>Since the level began.</summary>
    public long Exp { get; set; }

    /// <summary>What breaking has added.</summary>
    public int Attack { get; set; }
    public int Health { get; set; }

    /// <summary>The books that it has learned, by their places from 0 on.</summary>
    public Dictionary<int, long> Skills { get; set; } = [];
}
