/*
 * Shows one reward for a number of signs in a month and lets the player claim it. UpdateItem sets
 * pictures, texts and click from the row and its state, so it must be called again when the state
 * changes.
 */
using GameData;

namespace Game;

/// <summary>What so many signs in a month bring.</summary>
public class AccumulateSignItem : BaseUIBehaviour
{
    /// <summary>For a reward that can't be shown.</summary>
    private static readonly (int Item, long Count) Unknown = (3, 30);

    private readonly Action<int> claim = Single<int>(static place => SignInManager.Instance.SendAcceptMonthTotalReq(place));

    /// <param name="place">in the list, from 1 on; the claim names it</param>
    public void UpdateItem(int place, checkInReward row, StageState state)
    {
        var rewards = FirstPayManager.GetRewardItems(row.dropId);
        // Only the first reward is shown, even if the drop holds more.
        var (item, count) = rewards.Count > 0 ? rewards[0] : Unknown;
        GameDataUtils.SetItem(item, FindComponent<Image>("Frame"), FindComponent<Image>("SItemIcon"));
        SetText("TextDay", Words.Of(row.text1));
        SetText("TextName", GameDataUtils.GetItemName(item, false));
        SetText("TextCount", Utils.GetItemNum(item, count));
        ShowPart("Ready", state == StageState.ToBeClaimed);
        ShowPart("SGetImage", state == StageState.ToBeClaimed);
        ShowPart("SHaveGetImage", state == StageState.Claimed);
        // Assigned and not added, so a repeated update leaves one handler, which knows the latest
        // state. When there is nothing to claim, a press shows the item's tip.
        GetComponent<ButtonCustom>()!.onClickCustom = _ =>
        {
            if (state == StageState.ToBeClaimed)
            {
                claim(place);
            }
            else
            {
                ItemTipUIViewModel.ShowItem(item);
            }
        };
    }
}
