using Game;
using Package;

namespace Practice;

/// <summary>Who is at the other end of the links: nobody known at first, then an account, then a role in the game.</summary>
public sealed class Player(PracticeServer server)
{
    public PracticeServer Server => server;
    public string? Account { get; internal set; }

    /// <summary>The role in the game. Only the answers of the login see a player without one.</summary>
    public Role Role { get; internal set; } = null!;
    public bool IsInGame => Role != null;

    public Conversation? Data { get; private set; }
    public Conversation? Cross { get; private set; }
    public Conversation? Chat { get; private set; }

    /// <summary>When the data link was last lost.</summary>
    internal DateTime LostAt { get; set; }

    /// <summary>Where the request came from that is being answered.</summary>
    internal Conversation? Asking { get; set; }

    /// <summary>To the link that asked, and to the data link when nothing was asked.</summary>
    public void Send(object record, int state = 0) => (Asking ?? Data)?.Send(record, state);

    /// <summary>Answers with a failure in place of a `T`.</summary>
    public void Refuse<T>(int state) => (Asking ?? Data)?.Refuse(typeof(T), state);

    public void Gain(Currency currency, long amount)
    {
        long now = Role.Purse[currency] = Role.Has(currency) + amount;
        Send(new RoleAttrChangedNty
        {
            id = Role.Id,
            attrs = { new RoleAttrChangedNty.AttrPair { attrType = (int)currency, attrValue = now } },
        });
    }

    /// <summary>Throws the `Refusal` if there is not enough.</summary>
    public void Pay(Currency currency, long amount)
    {
        if (Role.Has(currency) < amount)
        {
            throw new Refusal(currency switch
            {
                Currency.Gold => Status.GOLD_NOT_ENOUGH,
                Currency.Diamond => Status.DIAMOND_NOT_ENOUGH,
                Currency.Energy => Status.ENERGY_NOT_ENOUGH,
                Currency.SkillPoint => Status.SKILL_POINT_NOT_ENOUGH,
                _ => Status.DATA_NOT_ENOUGH,
            });
        }
        Gain(currency, -amount);
    }

    /// <summary>This link is the player's from now on.</summary>
    internal Conversation TalkOn(Link link)
    {
        var conversation = new Conversation(this, link.Port.Kind) { Link = link };
        switch (link.Port.Kind)
        {
            case PortKind.Data:
                Data = conversation;
                break;
            case PortKind.Cross:
                Cross = conversation;
                break;
            case PortKind.Chat:
                Chat = conversation;
                break;
        }
        return link.Conversation = conversation;
    }

    public override string ToString() => Role?.Name ?? Account ?? "somebody";
}
