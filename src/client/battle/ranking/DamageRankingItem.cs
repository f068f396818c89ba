namespace Game;

/// <summary>One role's damage, and its share as a bar.</summary>
public class DamageRankingItem : BaseUIBehaviour
{
    private Text roleName;
    private Text damageText;
    private Image percentImg;

    /// <param name="share">from 0 to 1</param>
    public void Show(string title, long damage, float share)
    {
        SceneObject.SetActive(true);
        roleName.Content = title;
        damageText.Content = damage.ToString();
        percentImg.FillAmount = share;
    }

    protected override void InitUI()
    {
        roleName = FindComponent<Text>("roleName");
        damageText = FindComponent<Text>("damageText");
        percentImg = FindComponent<Image>("percentImg");
    }
}
