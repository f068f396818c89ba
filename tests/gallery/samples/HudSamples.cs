/*
 * Opens the town view and switches on its buttons, notices and bubbles by hand, without the
 * conditions that would bring them up in play. The view is opened first, since the rest goes
 * through TownUI.Instance; then come the rows, the folding menus and the single notices. The radar
 * map has a plain opener of its own.
 */
using Game;
using Action = System.Action;

namespace ViewGallery;

/// <summary>The town with everything that can come to it: an invitation, something to use, people at hand.</summary>
internal sealed class HudSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["TownUI"] = static () =>
        {
            // Hidden first, so that a town already on screen goes through its opening again.
            UIManagerControl.Instance.HideUI("TownUI");
            UIManagerControl.Instance.OpenUI("TownUI", null, false, UIType.FullScreen);
            var town = TownUI.Instance!;
            foreach (var row in new[] { "TopRightButtonPanel", "MoreButtons", "BottomRightButtonGrid", "Notices" })
            {
                FillRow(town.FindTransform(row));
            }
            town.RefreshRightBottomBgPos(true);
            town.ForceOpenRightBottom();
            town.CloseRightMoreButton();
            // Calls the switch's handler directly, with null in place of the button.
            town.FindComponent<ButtonCustom>("btnSwitch").onClickCustom(null);
            town.FindTransform("VipTasteRegion").SceneObject.SetActive(true);
            town.FindTransform("HolidayEffect").SceneObject.SetActive(true);
            town.BeginNav();
            town.ControlSystemOfFirstCharge();
            town.UpdateTalkBubble(true, 0);
            town.ShowTransactionBubble(true, null);
            town.UpdateTeamChatTip(new ChatManager.ChatInfo { sender_uid = 2, chat_content = "先去铁匠铺，再一起打精英" });
            // FindOrAdd may give null, in which case the recommendation is left out and the rest
            // goes on.
            EquipRecommendItem.FindOrAdd(town.FindTransform("FirstPayRegion"), "Sample")?.UpdateUIData(
                20003, "获得新物品", "使 用", null, true, null, EquipRecommendItem.UsualDepth);
            town.FindTransform("FirstPayRegion").SceneObject.SetActive(true);
        },
        ["RadarMapUI"] = static () => UIManagerControl.Instance.OpenUI("RadarMapUI", UINodesManager.NormalUIRoot, false, UIType.FullScreen),
    };

    /// <summary>Those that stand in the menu of benefits instead.</summary>
    private static readonly string[] NeverShown = ["SignIn", "BuyGold", "DayGiftButton", "ButtonOffHook", "GodWeaponButton"];

    /// <summary>As if the game had everything already, and all of it ran on this day.</summary>
    private static void FillRow(Engine.Transform row)
    {
        for (var i = 0; i < row.ChildCount; i++)
        {
            // Sets both ways: a child named in NeverShown is turned off even if it was on, and its
            // siblings are turned on. Only direct children are touched.
            row.GetChild(i).SceneObject.SetActive(!NeverShown.Contains(row.GetChild(i).Name));
        }
    }
}
