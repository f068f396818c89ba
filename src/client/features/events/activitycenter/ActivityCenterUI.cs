/*
 * Lists the activities of the center as cards in rows of three and decides what a press on one
 * does. Fill joins each server info with its configured row, sorts them and hands them to
 * ActivityCenterCell; it runs on opening, on an announcement and at the change of day, since the
 * hours are those of today. A press goes through OnClickImgIcon, which either explains in a toast
 * why nothing opens or passes the id to ActivityCenterManager.
 */
using GameData;
using Package;
using AS = Package.ActiveCenterInfo.ActiveStatus.AS;

namespace Game;

/// <summary>What opens at certain hours, the running ones first.</summary>
public class ActivityCenterUI : UIBase<ActivityCenterUI>
{
    private const int TitlePicture = 110038;
    private const int CardsInRow = 3;
    private const int LevelText = 513512;

    /// <summary>
    /// The place in this array is the sort key. A state missing here would get -1 from IndexOf and
    /// come before the running ones.
    /// </summary>
    private static readonly AS[] Order = [AS.Start, AS.PrepareOpen, AS.Wait, AS.NotOpen, AS.Close];

    private ListPool cards;

    /// <summary>The hours that count now: those that have not ended, or the last.</summary>
    public static OpenHours? GetOpenTimeSection(HuoDongZhongXin row)
    {
        var hours = ActivityCenterManager.GetTimesOfToday(row);
        // Null when the row has no hours today; callers must expect that.
        return hours.Find(static hour => !hour.IsOver(TimeManager.Instance.PreciseServerTime)) ?? hours.LastOrDefault();
    }

    protected override void InitUI()
    {
        base.InitUI();
        cards = FindComponent<ListPool>("gridLayoutGroup");
    }

    protected override void AddListeners()
    {
        ListenWhileShown(EventNames.ActivityAnnounce, Fill);
        ListenWhileShown(TimeManagerEvent.ZeroPointTrigger, Fill);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, TitlePicture);
        Fill();
    }

    private static void OnClickImgIcon(ActiveCenterInfo info, HuoDongZhongXin row)
    {
        // The level is tested first, so a player who is too low hears of the level whatever the
        // state is.
        if (!ActivityCenterCell.IsHighEnough(row))
        {
            Toast.Show(LevelText, row.minLv);
        }
        else if (info.status == AS.Close && !IsCanLook(row))
        {
            Toast.ShowNotNow();
        }
        else if (info.status is not (AS.Start or AS.Close))
        {
            Toast.Show(ActivityCenterCell.WordsOf(info.status));
        }
        else
        {
            // Reached while the activity runs, or after its end as long as IsCanLook allows it.
            ActivityCenterManager.OpenActivity(info.id);
        }
    }

    /// <summary>For a while after its end one can still see how it went.</summary>
    private static bool IsCanLook(HuoDongZhongXin row) =>
        row.delaytime > 0 && GetOpenTimeSection(row) is { } hours && TimeManager.Instance.PreciseServerTime <= hours.End.AddMinutes(row.delaytime);

    private void Fill()
    {
        // Infos without a configured row are dropped. Within one state the earlier start comes
        // first, and a card without hours today, whose start is null, comes before those.
        var shown = ActivityCenterManager.Instance.GetActivityInfoList()
            .Select(static info => (Info: info, Row: ActivityCenterManager.GetActivityCfgData(info.id)!))
            .Where(static card => card.Row != null)
            .OrderBy(static card => Array.IndexOf(Order, card.Info.status))
            .ThenBy(static card => GetOpenTimeSection(card.Row)?.Start)
            .ToList();
        // Rounds up to whole rows by integer division: 7 cards give 9 / 3 * 3 = 9 places, 6 give 8
        // / 3 * 3 = 6, and none give 0.
        var places = (shown.Count + CardsInRow - 1) / CardsInRow * CardsInRow;
        cards.Create(places, index =>
        {
            var cell = cards.GetItemComponent<ActivityCenterCell>(index);
            if (index < shown.Count)
            {
                var (info, row) = shown[index];
                cell.Show(info, row, () => OnClickImgIcon(info, row));
            }
            else
            {
                cell.ShowNothing();
            }
        });
    }
}
