namespace Game;

/// <summary>The stars of a piece of equipment, in a row. They look like what they were made of.</summary>
public class StarRow : Behaviour
{
    /// <param name="places">how many the piece can have</param>
    /// <param name="materials">an item for each star that it has</param>
    public void Show(int places, IReadOnlyList<int> materials)
    {
        SceneObject.SetActive(places > 0);
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            var star = Transform.GetChild(i);
            star.SceneObject.SetActive(i < places);
            var lit = star.Find("OpenStar")!;
            lit.SceneObject.SetActive(i < materials.Count);
            if (i < materials.Count)
            {
                ResourceManager.SetSprite(lit.GetComponent<Image>()!, SpriteOf(materials[i]));
            }
        }
    }

    public static SpriteRenderer? SpriteOf(int material) => ResourceManager.GetIconSprite(material switch
    {
        8 => "pinji_tongxing1",
        9 => "pinji_yinxing1",
        10 => "pinji_jinxing1",
        _ => "",
    });
}
