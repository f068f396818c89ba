/*
 * Writes the public alpha field into the image's colour every frame, leaving red, green and blue
 * as they are.
 */
namespace Game;

/// <summary>Lets an animation drive an image's opacity.</summary>
public class ImageAlpha : Behaviour
{
    public float alpha = 1;

    private Image m_image;

    protected override void Awake() => m_image = GetComponent<Image>()!;

    protected override void Update()
    {
        if (m_image != null)
        {
            m_image.Color = m_image.Color with { A = alpha };
        }
    }
}
