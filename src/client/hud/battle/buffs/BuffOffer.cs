namespace Game;

/// <summary>The next step of a blessing that is for sale.</summary>
/// <param name="desc">the number of a text</param>
/// <param name="coinType">the item that it is paid with</param>
public sealed record BuffOffer(string effectText, int desc, int coinType, int coinCount, Action buy);
