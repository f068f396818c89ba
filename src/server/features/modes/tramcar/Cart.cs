namespace Practice;

/// <summary>What a role has to do with carts.</summary>
public sealed class CartBook
{
    /// <summary>Of the cart that waits in the yard; 0 before one has come.</summary>
    public int Quality { get; set; }

    /// <summary>The second of the role's last robbery.</summary>
    public int LastRobbery { get; set; }

    /// <summary>Who have robbed the role.</summary>
    public HashSet<long> Enemies { get; set; } = [];

    /// <summary>So often the role has helped on that day.</summary>
    public int Helps { get; set; }
    public int HelpDay { get; set; }
}

/// <summary>A cart on its way.</summary>
/// <param name="created">the second in which it set out</param>
internal sealed class Cart(Role owner, KuangCheDiTuPeiZhi road, KuangChePinZhi load, int created)
{
    public Role Owner => owner;

    public KuangCheDiTuPeiZhi Road => road;

    public KuangChePinZhi Load => load;

    public int Created => created;

    public int Robberies { get; set; }

    /// <summary>Who have had something of it.</summary>
    public HashSet<long> Robbers { get; } = [];

    /// <summary>The fight about it, where somebody who plays owns or guards it.</summary>
    public Fight? Fight { get; set; }

    /// <summary>Who plays and is after it now.</summary>
    public Player? Robber { get; set; }
}
