/*
 * Keeps, for each uid, the set of things that are switched off; a uid without an entry has
 * everything on. Both setters end in SetBillboardInfoOptionsOff, which replaces the whole set.
 */
namespace Game;

/// <summary>What some never have over them.</summary>
public partial class BillboardManager
{
    private readonly Dictionary<long, HashSet<BillboardInfoOffOption>> listBillboardInfoOff = [];

    public enum BillboardInfoOffOption
    {
        /// <summary>The damage numbers.</summary>
        WaveBlood = 1,
        Arrow = 2,
        HeadInfo = 3,
        BubbleDialogue = 4,
        Shadow = 5,
        BloodBar = 6,
    }

    public bool IsBillboardInfoOff(long uid, BillboardInfoOffOption offOption) =>
        listBillboardInfoOff.TryGetValue(uid, out var off) && off.Contains(offOption);

    /// <summary>These are off from now on, and no others.</summary>
    public void SetBillboardInfoOptionsOff(long uid, IEnumerable<BillboardInfoOffOption> offOptions)
    {
        var off = listBillboardInfoOff[uid] = [.. offOptions];
        // The blood bar is pushed to the plate here, whereas HeadInfo needs no push:
        // HeadInfoManager asks for it as it follows the heads.
        HeadInfoManager.Instance.ShowBloodBarByOff(uid, !off.Contains(BillboardInfoOffOption.BloodBar));
    }

    /// <summary>
    /// Takes the option out and adds it again only if isOff, so repeating a call changes nothing:
    /// from Arrow and Shadow, switching Shadow on leaves Arrow.
    /// </summary>
    public void SetBillboardInfoOption(long uid, BillboardInfoOffOption offOption, bool isOff) =>
        SetBillboardInfoOptionsOff(uid, (listBillboardInfoOff.GetValueOrDefault(uid) ?? []).Except([offOption]).Concat(isOff ? [offOption] : []));

    public void RemoveBillboardInfoOptionsOff(long uid) => listBillboardInfoOff.Remove(uid);
}
