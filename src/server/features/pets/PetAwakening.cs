/*
 * Fills the awakening slots of a pet for stones, and trades stones for fragments at the rates sent
 * to the player on entering. The only progress kept is the pet's Holes, the number of filled
 * slots; the rows for that number and the one after it give the present values and the next price.
 * Awaken pays and counts slot by slot, then builds its answer from Describe, so both requests
 * report a pet in the same way.
 */
namespace Practice;

/// <summary>Grown pets awaken, slot by slot. Stones that nobody needs become fragments.</summary>
public sealed class PetAwakening(PracticeServer server) : IFeature
{
    private Pets Owned => server.Feature<Pets>();

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            var offers = new PushPetAwakanFragmentInfo();
            offers.exchangeInfo.AddRange(server.Content.All<PetExchange>().Select(static row => new PetAwakanFragmentExchangeInfo
            {
                FragmentId = (int)row.id,
                exchangeItemId = (int)row.exchangeItemId,
                exchangeItemNum = row.itemNum,
            }));
            player.Send(offers);
        };
        on.Request<PetAwakanInfoReq, PetAwakanInfoRes>((player, ask) => Describe(Owned.Find(player.Role, ask.petId).Pet));
        on.Request<PetAwakanReq, PetAwakanRes>(Awaken);
        on.Request<PetAwakanFragmentExchangeReq, PetAwakanFragmentExchangeRes>(Exchange);
    }

    private PetAwakanInfoRes Describe(OwnedPet pet)
    {
        // No next row means that the last slot is filled; the item and the attributes are then
        // taken from the present row.
        var (now, next) = (SlotOf(pet, pet.Holes), SlotOf(pet, pet.Holes + 1));
        var info = new PetAwakanInfoRes { petId = pet.Id, holeNum = pet.Holes, itemId = (next ?? now)?.itemId ?? 0, itemNum = (next ?? now)?.itemNum ?? 0, isFullStage = next == null };
        // Rows hold whole values, not gains: with 50 now and 80 in the next row, the client gets
        // 50 and an addition of 30.
        info.attr.AddRange((next ?? now)?.attrType.Select(type => new PetAwakanAttr
        {
            attrType = type,
            attrValue = Value(now, type),
            nextAddValue = next == null ? 0 : Value(next, type) - Value(now, type),
        }) ?? []);
        return info;

        // A type that the slot lacks has index -1, for which ElementAtOrDefault gives 0.
        static int Value(PetAwaken? slot, int type) => slot == null ? 0 : slot.attrValue.ElementAtOrDefault(slot.attrType.IndexOf(type));
    }

    private PetAwaken? SlotOf(OwnedPet pet, int number) => PetGrowth.SlotOf(server.Content, pet.Pet, number);

    /// <summary>As many slots as the stones are enough for, up to the next of its awakening stars.</summary>
    private PetAwakanRes Awaken(Player player, PetAwakanReq ask)
    {
        var pet = Owned.Find(player.Role, ask.petId).Pet;
        if (pet.Star < PetGrowth.AwakeningStar)
        {
            throw new Refusal(Status.PET_STAR_NOT_ENOUGH);
        }

        var first = SlotOf(pet, pet.Holes + 1) ?? throw new Refusal(Status.HAS_REACH_MAX_STAR);
        // Checked before the loop, which would otherwise just stop and answer as if all were well
        // with no slot filled.
        if (server.Things.Count(player.Role, first.itemId) < first.itemNum)
        {
            throw new Refusal(Status.ITEM_NOT_ENOUGH_COUNT, new PetAwakanRes { itemId = first.itemId });
        }

        // The test stands at the end because a pet often starts on a full star. If a star had 5
        // slots, a pet with 5 filled could go on to 10, and one with 3 would stop at 5.
        do
        {
            // Row and stones are looked up anew each time, since every payment lowers the count
            // and the next slot may ask for something else.
            var slot = SlotOf(pet, pet.Holes + 1);
            if (slot == null || server.Things.Count(player.Role, slot.itemId) < slot.itemNum)
            {
                break;
            }

            player.Pay(slot.itemId, slot.itemNum);
            pet.Holes++;
        }
        while (pet.Holes % PetGrowth.SlotsOfStar != 0);
        var info = Describe(pet);
        var answer = new PetAwakanRes
        {
            petId = pet.Id,
            holeNum = pet.Holes,
            itemId = info.itemId,
            itemNum = info.itemNum,
            isFullStage = info.isFullStage,
            petInfo = Owned.Grown(player, pet),
        };
        answer.attr.AddRange(info.attr);
        return answer;
    }

    private PetAwakanFragmentExchangeRes Exchange(Player player, PetAwakanFragmentExchangeReq ask)
    {
        if (ask.num < 1 || server.Content.Row<PetExchange>((uint)ask.itemId) is not { } offer)
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }

        player.Pay(ask.itemId, ask.num);
        // Multiplied as a long, so a large number asked for can't overflow an int.
        player.Give((int)offer.exchangeItemId, (long)ask.num * offer.itemNum);
        return new PetAwakanFragmentExchangeRes();
    }
}
