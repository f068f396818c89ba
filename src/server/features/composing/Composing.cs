namespace Practice;

/// <summary>Makes things of others by the recipes of the table. Of equipment it takes the pieces that least was done for.</summary>
public sealed class Composing(PracticeServer server) : IFeature
{
    private const int EquipmentTab = 2;
    private const int MostAtOnce = 99;

    public void Register(Answers on)
    {
        on.Request<GetComposeInfoReq, GetComposeInfoRes>((player, _) => new GetComposeInfoRes { composeTypeNum = { Count(player.Role) } });
        on.Request<ComposeItemReq, ComposeItemRes>(Make);
    }

    private ComposeItemRes Make(Player player, ComposeItemReq ask)
    {
        var recipe = RecipesOf(player.Role).FirstOrDefault(recipe => recipe.id == ask.itemId && recipe.extendValueDst == ask.composeParam)
            ?? throw new Refusal(Status.DATA_NOT_CAN_COMPOSITE);
        if (ask.num is < 1 or > MostAtOnce)
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }

        var answer = new ComposeItemRes { composeItemId = recipe.id, composeParam = recipe.extendValueDst };
        var costs = recipe.itemId.Select((item, i) => (Item: item, Count: recipe.itemNum[i] * ask.num, Pieces: PiecesOf(player.Role, recipe, i))).ToList();
        if (costs.Find(cost => (cost.Pieces?.Count ?? server.Things.Count(player.Role, cost.Item)) < cost.Count) is { Item: > 0 } missing)
        {
            answer.notEnoughItemId = missing.Item;
        }
        else
        {
            player.Pay(
                [.. costs.Where(cost => cost.Pieces != null).SelectMany(cost => cost.Pieces!.Take(cost.Count)).Select(piece => (piece, 1))],
                costs.Where(cost => cost.Pieces == null).Select(cost => (cost.Item, (long)cost.Count)));
            player.Give(recipe.id, ask.num);
            player.Did(DeedKind.SystemUsed, SystemID.MeltingPot);
            answer.composeItemNum = ask.num;
        }

        answer.composeTypeNum.AddRange(Count(player.Role));
        return answer;
    }

    private IEnumerable<Compose> RecipesOf(Role role) =>
        server.Content.All<Compose>().Where(recipe => recipe.itemId.Count > 0 && server.Content.Row<Items>(recipe.id) is { } item && (item.tab != EquipmentTab || item.career == role.Career));

    /// <summary>Null for what is no equipment.</summary>
    private List<Stack>? PiecesOf(Role role, Compose recipe, int cost)
    {
        if (server.Content.Row<Items>(recipe.itemId[cost])?.tab != EquipmentTab)
        {
            return null;
        }

        int top = recipe.extendValue.ElementAtOrDefault(cost);
        return
        [
            .. from stack in role.Own<Bag>().Stacks
               where stack.Item == recipe.itemId[cost]
               let piece = role.Own<Wardrobe>().Parts.SelectMany(part => part.equips).First(piece => piece.equipId == stack.Id)
               where SuitRules.CountBest(piece) == top
               orderby Wardrobe.CareFor(piece)
               select stack,
        ];
    }

    /// <summary>How often each recipe could be used now, and all of its kind together.</summary>
    private IEnumerable<ComposeTypeNum> Count(Role role)
    {
        var possible = new List<(Compose Recipe, int Times)>();
        foreach (var recipe in RecipesOf(role))
        {
            long times = recipe.itemId.Select((item, i) => (PiecesOf(role, recipe, i)?.Count ?? server.Things.Count(role, item)) / recipe.itemNum[i]).DefaultIfEmpty().Min();
            if (times > 0)
            {
                possible.Add((recipe, (int)Math.Min(times, MostAtOnce)));
            }
        }

        return possible.Select(one => new ComposeTypeNum { typeId = one.Recipe.id, gogokNum = one.Recipe.extendValueDst, composeNum = one.Times })
            .Concat(possible.GroupBy(one => one.Recipe.firstType).Concat(possible.GroupBy(one => one.Recipe.secondType))
                .Select(kind => new ComposeTypeNum { typeId = kind.Key, composeNum = kind.Sum(one => one.Times) }));
    }
}
