/*
 * Keeps a Slot for each pet button, which tracks one effect at a time. Whether a skill is payable
 * or cooling comes in through the public methods and passes through Change, which acts only when
 * readiness switches. The stay of a pet comes from the countdown broadcasts and plays the use
 * effect. Init must run before an index arrives, since the index picks the slot by the order of
 * the buttons.
 */
namespace Game;

/// <summary>Effects around the pets' buttons: which skill is ready to be used, and that one has been.</summary>
public class PetTipsFX : BaseUIBehaviour
{
    private const string Owner = "BattleUI";
    private const int AppearFx = 307;
    private const int ReadyFx = 306;
    private const int UseFx = 308;
    private const int Depth = 2001;

    private Slot[] slots = [];

    /// <summary>By the places of the pets.</summary>
    public void Init(IEnumerable<Transform> buttons) => slots = [.. buttons.Select(static button => new Slot(button))];

    public void ResetAll()
    {
        foreach (var slot in slots)
        {
            slot.Clear();
            // Set directly and not through Change, so the next time a slot becomes ready counts as
            // new and plays the appearing effect again.
            slot.IsPayable = slot.IsCooling = slot.IsStaying = false;
        }
    }

    public void PetEnableSetPetFx(bool isEnable, int index) => Change(slots[index], slot => slot.IsPayable = isEnable);

    public void PetCdStartSetPetFx(int index) => Change(slots[index], static slot => slot.IsCooling = true);

    public void PetCdEndSetPetFx(int index) => Change(slots[index], static slot => slot.IsCooling = false);

    protected override void AddListeners()
    {
        Listen<int>(EventNames.PetCountDownStart, OnPetCountDownStart);
        Listen<int>(EventNames.PetCountDownEnd, OnPetCountDownEnd);
    }

    private void OnPetCountDownStart(int index)
    {
        var slot = slots[index];
        // A countdown that starts again while the pet stays doesn't repeat the use effect.
        var hasCome = !slot.IsStaying;
        slot.IsStaying = true;
        if (hasCome)
        {
            slot.Play(UseFx, null);
        }
    }

    private void OnPetCountDownEnd(int index) => slots[index].IsStaying = false;

    private static void Change(Slot slot, Action<Slot> change)
    {
        // Taken before the change, since IsReady is worked out from the flags. Becoming payable
        // during a cool-down plays nothing; the end of the cool-down then does.
        var wasReady = slot.IsReady;
        change(slot);
        if (slot.IsReady && !wasReady)
        {
            // The ready effect waits for the end of the appearing one, and its Play clears that
            // one's id first.
            slot.Play(AppearFx, () => slot.Play(ReadyFx, null));
        }
        else if (wasReady && !slot.IsReady)
        {
            slot.Clear();
        }
    }

    private class Slot(Transform button)
    {
        /// <summary>
        /// 0 while no effect is tracked.
        /// </summary>
        private int uid;

        /// <summary>The action points suffice.</summary>
        public bool IsPayable { get; set; }

        public bool IsCooling { get; set; }

        /// <summary>The pet is in the fight.</summary>
        public bool IsStaying { get; set; }

        /// <summary>Also while the pet is there: then its button changes the player into it.</summary>
        public bool IsReady => IsPayable && !IsCooling;

        public void Play(int effect, Action? onEnd)
        {
            // Must come before the new id is stored, or the old effect's id would be lost and it
            // could no longer be deleted.
            Clear();
            uid = FXSpineManager.Instance.PlaySpine(effect, button, Owner, Depth, onEnd, yOffset: -5.8f);
        }

        public void Clear()
        {
            FXSpineManager.Instance.DeleteSpine(uid, false);
            uid = 0;
        }
    }
}
