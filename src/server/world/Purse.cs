namespace Practice;

/// <summary>Money that lies in no bag: of the role, of its guild, or of whomever a feature says.</summary>
/// <param name="Item">the item that stands for it in prices and rewards</param>
/// <param name="Short">the refusal of those who have too little</param>
public sealed record Purse(int Item, Func<Role, long> Held, Action<Role, long> Add, int Short);
