namespace Game;

/// <summary>A body that bullets and beams meet, as high as the character is. It goes on and off with the component.</summary>
public class ActorCollider : Behaviour
{
    private BoxCollider? detectCollisionTrigger;

    /// <summary>Null once it is dead.</summary>
    public ActorParent? Actor { get; set; }

    /// <param name="height">metres</param>
    public void SetCollider(ActorParent theActor, CharacterController controller, float height)
    {
        Actor = theActor;
        detectCollisionTrigger = XUtility.AddMissingComponent<BoxCollider>(SceneObject);
        detectCollisionTrigger.Center = new Vector3(0, height / 2, 0);

        // The square within the controller's circle, so that it stops nobody whom the controller lets pass.
        var side = controller.Radius * MathF.Sqrt(2);
        detectCollisionTrigger.Size = new Vector3(side, height, side);
    }

    protected override void OnEnable() => Switch(true);

    protected override void OnDisable() => Switch(false);

    private void Switch(bool isOn)
    {
        if (detectCollisionTrigger)
        {
            detectCollisionTrigger.Enabled = isOn;
        }
    }
}
