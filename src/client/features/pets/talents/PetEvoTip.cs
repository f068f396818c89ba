namespace Game;

/// <summary>What a talent does, now and with its next level, for as long as a finger rests on it.</summary>
public class PetEvoTip : UIBase<PetEvoTip>
{
    private const int BestText = 530417;
    private const int NowText = 530418;
    private const int NextText = 530419;

    // Beside the talents, as high as the one that is held.
    private const float Left = -130;
    private const float Top = 47;
    private const float Step = 120;
    private const float Bottom = -193;

    /// <param name="index">its place in the list</param>
    public void Init(int pet, int talent, int index)
    {
        var level = PetEvoGlobal.GetSkillLv(pet, talent);
        var isBest = PetEvoGlobal.IsMaxSkillLv(talent, level);
        SetText("texName", PetEvoGlobal.GetName(talent));
        SetText("texLv", Words.Of(NowText));
        SetText("texDesc", PetEvoGlobal.GetDesc(talent, level));
        SetText("texLvNext", Words.Of(isBest ? BestText : NextText));
        SetText("texDescNext", isBest ? "" : PetEvoGlobal.GetDesc(talent, level + 1));
        ((RectTransform)Transform).AnchoredPosition = new(Left, Math.Max(Top - Step * index, Bottom));
    }
}
