namespace Practice;

/// <summary>Gives a role another name, for a card from its bag.</summary>
public sealed class Renaming(PracticeServer server) : IFeature
{
    private const int RenameCard = 3; // function of an item

    public void Register(Answers on)
    {
        on.Request<RoleReNameReq, RoleReNameRes>(Rename);
    }

    private RoleReNameRes Rename(Player player, RoleReNameReq ask)
    {
        if (server.Feature<RoleCreation>().FindFault(server.World, ask.newName) is not 0 and var fault)
        {
            throw new Refusal(fault);
        }

        var card = player.Role.Own<Bag>().Stacks.Find(stack => server.Content.Row<Items>(stack.Item)?.function == RenameCard)
            ?? throw new Refusal(Status.ITEM_NOT_ENOUGH_COUNT);
        player.Pay(card);
        player.Role.Name = ask.newName;
        server.Feature<Towns>().ShowAnew(player.Role);
        server.Feature<Friends>().TellFriends(player.Role);
        server.Feature<ScoreRankings>().Refresh(player.Role);
        return new RoleReNameRes { newName = ask.newName };
    }
}
