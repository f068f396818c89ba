using System.Globalization;

namespace Practice;

/// <summary>Who fights beside his team learns more by it, and friends who win together become better ones.</summary>
public sealed partial class Teams
{
    private const int Experience = 1;
    private const int FriendshipPoint = 17;

    /// <summary>Points for each friend who has won along.</summary>
    private const int ForAFriend = 5;

    /// <summary>Gives what a fight has brought to one of those who were in it.</summary>
    public List<ItemBriefInfo> Pay(Player player, Fight fight, bool isWon, IEnumerable<(int Item, long Count)> rewards)
    {
        var mates = Of(player.Role)?.Members.FindAll(member => member != player.Role && fight.Find(member.Id) != null) ?? [];
        int more = BonusOf(mates.Count + 1);
        var raised = rewards.Select(reward => reward.Item == Experience ? (reward.Item, reward.Count * (100 + more) / 100) : reward);
        return player.Give(isWon ? raised.Concat(ThankFriends(player.Role, mates)) : raised);
    }

    /// <summary>Per cent of experience that a team of this size gets more.</summary>
    private int BonusOf(int size) => (server.Content.Row<GameData.team>("PeopleExp")?.value ?? "")
        .Split(';', StringSplitOptions.RemoveEmptyEntries)
        .Select(static pair => pair.Split(','))
        .Where(pair => int.Parse(pair[0], CultureInfo.InvariantCulture) <= size)
        .Select(static pair => int.Parse(pair[1], CultureInfo.InvariantCulture))
        .LastOrDefault();

    private static IEnumerable<(int Item, long Count)> ThankFriends(Role role, List<Role> mates)
    {
        var known = role.Own<Acquaintances>();
        var friends = mates.FindAll(mate => known.IsFriend(mate.Id));
        friends.ForEach(friend => known.WonWith[friend.Id] = known.WonWith.GetValueOrDefault(friend.Id) + ForAFriend);
        return friends.Count > 0 ? [(FriendshipPoint, friends.Count * ForAFriend)] : [];
    }

    /// <summary>His own points, or those that he has won with somebody.</summary>
    private static int FriendshipOf(Role viewer, Role role) =>
        role == viewer ? (int)role.Has(Currency.FriendshipValue) : viewer.Own<Acquaintances>().WonWith.GetValueOrDefault(role.Id);
}
