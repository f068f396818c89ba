/*
 * Shows the statistics that BattleDmgCollectManager has built, one mode at a time. UpdateDataUI
 * chooses a tab, the tab row's callback runs ResetUI, and that gives each Side its fighters and
 * totals. A Side flattens the tree of models into lines, going down only where a model is open,
 * and fills its pool with them. What is unfolded is kept in the models themselves, so it outlasts
 * a change of tab and ends when the manager builds its views anew.
 */
namespace Game;

/// <summary>
/// After a fight: who has done how much, the player's side on the left and the others on the right. A press on a line shows
/// what stands behind it: the skills, and whom they have struck.
/// </summary>
public class InstanceDamageCal : UIBase<InstanceDamageCal>
{
    /// <summary>By which a line moves in from the one above it.</summary>
    private const float Indent = 26;

    private Side left;
    private Side right;
    private Text TextTime;
    private TabRow modes;

    /// <summary>What they did, or what was done to them.</summary>
    public enum DamageHealCalModeEnum
    {
        Active = 0,
        InActive = 1,
    }

    private static BattleDmgCollectManager Numbers => BattleDmgCollectManager.Instance;

    /// <summary>
    /// The tab's index is the mode, so the order of the buttons in InitUI must match the values of
    /// the enum.
    /// </summary>
    private DamageHealCalModeEnum currentDamageCalMode => (DamageHealCalModeEnum)modes.Chosen;

    public void ResetUI()
    {
        var time = BattleTimeManager.Instance.UsedTime;
        // 125 seconds give "02 : 05"; minutes don't turn into hours, so 3600 give "60 : 00".
        TextTime.Content = $"{time / 60:00} : {time % 60:00}";
        var isActive = currentDamageCalMode == DamageHealCalModeEnum.Active;
        var (own, others) = isActive
            ? (Numbers.campSelfTotalActive, Numbers.campEnemyTotalActive)
            : (Numbers.campSelfTotalInActive, Numbers.campEnemyTotalInActive);
        foreach (var side in (string[])["Left", "Right"])
        {
            ShowPart("TextDamage" + side, isActive);
            ShowPart("TextHeal" + side, !isActive);
        }
        // Both sides measure their bars by the greater total, which makes them comparable: with
        // 300 against 600, a line of 300 fills half a bar on either side.
        var whole = Math.Max(own, others);
        left.Show(isActive ? Numbers.listActiveModeDataCampSelf : Numbers.listInActiveModeDataCampSelf, own, whole);
        right.Show(isActive ? Numbers.listActiveModeDataCampEnemy : Numbers.listInActiveModeDataCampEnemy, others, whole);
    }

    protected override void InitUI()
    {
        base.InitUI();
        left = new Side(FindComponent<ListPool>("ListViewLeft"), FindComponent<Text>("TextDamageNumLeft"));
        right = new Side(FindComponent<ListPool>("ListViewRight"), FindComponent<Text>("TextDamageNumRight"));
        TextTime = FindComponent<Text>("TextTime");
        modes = new TabRow([FindComponent<TabItemBase>("BtnTypeDamage"), FindComponent<TabItemBase>("BtnTypeHit")], _ => ResetUI());
    }

    protected override void UpdateDataUI()
    {
        SetAsLastSibling();
        // Keeps the tab chosen earlier; a negative index, with none chosen yet, becomes the first
        // tab.
        modes.Choose(Math.Max(modes.Chosen, 0));
    }

    private class Side(ListPool list, Text sum)
    {
        public void Show(List<DamageCalModel> fighters, long total, long whole)
        {
            sum.Content = total.ToString();
            var lines = new List<(DamageCalModel Model, int Level)>();
            Unfold(fighters, 0, lines);
            // The refresh calls Show again with the same list and totals, so a press rebuilds the
            // lines of its own side only.
            list.Create(lines.Count, index => Fill(list.GetItemComponent<DamageCalItemLevel2>(index), lines[index], () => Show(fighters, total, whole), whole));
        }

        /// <summary>
        /// Puts the children right after their parent: A, open with two skills, and then B give the
        /// levels 0, 1, 1, 0. Below a closed model nothing is added, but its children keep their
        /// own open state for the next time.
        /// </summary>
        private static void Unfold(List<DamageCalModel> models, int level, List<(DamageCalModel Model, int Level)> lines)
        {
            foreach (var model in models)
            {
                lines.Add((model, level));
                if (model.open)
                {
                    Unfold(model.listChildren, level + 1, lines);
                }
            }
        }

        private static void Fill(DamageCalItemLevel2 item, (DamageCalModel Model, int Level) line, Action refresh, long whole)
        {
            item.SetUI(line.Model, whole);
            var room = (RectTransform)item.BtnOpen.Transform;
            // Level 2 makes the button 52 narrower and moves it 26 to the right; with a centred
            // pivot its right edge stays in place and only the left one moves in.
            room.SizeDelta = new Vector2(-Indent * line.Level, 0);
            room.AnchoredPosition = new Vector2(Indent * line.Level / 2, 0);
            // Set at each fill, since after a fold the item at the same index may stand for
            // another line.
            item.BtnOpen.onClickCustom = _ =>
            {
                line.Model.open = !line.Model.open;
                refresh();
            };
        }
    }
}
