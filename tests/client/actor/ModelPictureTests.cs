using GameData;

namespace Game.Tests;

public sealed class ModelPictureTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);

    public ModelPictureTests() => Tables.Fill(new AvatarModel { id = 1, camProjRotRevise = { 1, 3 } });

    public void Dispose()
    {
        host.Dispose();
        Tables.Restore();
    }

    [Fact]
    public void EachPictureLooksAtAPlaceOfItsOwn()
    {
        var (first, second) = (Show(), Show());
        Assert.Equal(1000, MathF.Abs(PlaceOf(first) - PlaceOf(second)));
        var free = PlaceOf(first);
        EngineObject.Destroy(first.SceneObject);
        host.Step(0.1f);
        Assert.Equal(free, PlaceOf(Show()));
    }

    private static ModelPicture Show()
    {
        var image = new SceneObject("Image", typeof(RectTransform)).AddComponent<RawImage>();
        ModelDisplayManager.Instance.SetRawImage(image, 1, Vector2.Zero);
        return image.GetComponent<ModelPicture>()!;
    }

    private static float PlaceOf(ModelPicture picture) => picture.CameraObject!.Transform.Position.X;
}
