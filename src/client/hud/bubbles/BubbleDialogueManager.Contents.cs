/*
 * Fills bubbles that were added before and sets the timers that take them away. A sequence shows
 * its texts in turn, a random choice shows one, and a shop's bubble is rewritten while its goods
 * are sold out. Without a bubble for the uuid they do nothing.
 */
using GameData;

namespace Game;

/// <summary>What the bubbles say, and for how long. Times are in seconds.</summary>
public partial class BubbleDialogueManager
{
    private const int RestockText = 505602;

    /// <summary>One text after another; the bubble goes with the last.</summary>
    public void SetContentsBySequence(long uuid, List<int> contentIds, List<int> dialogueTimes, int index)
    {
        // The shorter list sets the end: three texts with two times show two.
        if (index >= Math.Min(contentIds.Count, dialogueTimes.Count) || GetBubbleDialogueUnit(uuid) is not { } unit)
        {
            return;
        }
        unit.SetContent(Words.Of(contentIds[index]));
        unit.After(ToMilliseconds(dialogueTimes[index]), () =>
        {
            if (index + 1 < Math.Min(contentIds.Count, dialogueTimes.Count))
            {
                SetContentsBySequence(uuid, contentIds, dialogueTimes, index + 1);
            }
            else
            {
                RemoveBubbleDialogue(uuid);
            }
        });
    }

    public void SetContentsByRandom(long uuid, List<int> contentIds, int dialogueTimes)
    {
        if (contentIds.Count > 0 && GetBubbleDialogueUnit(uuid) is { } unit)
        {
            unit.SetContent(Words.Of(contentIds[Random.Shared.Next(contentIds.Count)]));
            unit.After(ToMilliseconds(dialogueTimes), () => RemoveBubbleDialogue(uuid));
        }
    }

    /// <summary>What the shop sells; while it is sold out, how long until it has new goods.</summary>
    public void SetContentsByShopNpc(long uuid, int shopId, int dialogueTimes)
    {
        if (GetBubbleDialogueUnit(uuid) is not { } unit)
        {
            return;
        }
        // A shop that is unknown or not sold out gives 0, which makes the rest negative and shows
        // what it sells.
        var restock = TransactionNPCManager.Instance.TransactionNpcData.Find(shop => shop.shopId == shopId) is { sellOut: true } shop ? shop.nextUpdateTime : 0;
        unit.After(ToMilliseconds(dialogueTimes), () => RemoveBubbleDialogue(uuid));
        unit.EachSecond(ShowShop);

        bool ShowShop()
        {
            var rest = restock - TimeManager.Instance.PreciseServerSecond;
            if (rest > 0)
            {
                unit.SetContent(Words.Of(RestockText, TimeConverter.GetTime(rest, TimeFormat.HHMMSS)));
            }
            else if (DataReader<NPCShangChengBiao>.Get(shopId) is { } row)
            {
                unit.SetContent(Words.Of(row.shopBewrite));
            }
            // False as soon as there is nothing left to count down.
            return rest > 0;
        }
    }

    /// <summary>
    /// The long factor keeps large times from overflowing before the clamp. 2 seconds become 3000
    /// milliseconds, 5 become 5000.
    /// </summary>
    private static uint ToMilliseconds(int seconds) => (uint)Math.Clamp(seconds * 1000L, LeastTime, int.MaxValue);
}
