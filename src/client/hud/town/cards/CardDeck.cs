namespace Game;

/// <summary>Cards that lie on each other: the front one is whole, of some behind it one sees the edges.</summary>
public class CardDeck : Behaviour
{
    private const float Edge = 7;
    private const int MostEdges = 2;

    private readonly List<EquipRecommendItem> cards = [];

    protected override void LateUpdate()
    {
        cards.Clear();
        SceneObject.GetComponentsInChildren(false, cards);
        for (var i = 0; i < cards.Count; i++)
        {
            var before = cards.Count - 1 - i;
            var (card, place) = ((RectTransform)cards[i].Transform, new Vector2(-Edge, Edge) * Math.Min(before, MostEdges));
            cards[i].IsInFront = before == 0;
            if (card.AnchoredPosition != place)
            {
                card.AnchoredPosition = place;
            }
        }
    }
}
