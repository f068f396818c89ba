using System.Text.Json.Serialization;

namespace Practice;

/// <summary>What a role owns beside its money. A piece of equipment lies here until it is worn.</summary>
public sealed class Bag
{
    public List<Stack> Stacks { get; } = [];

    /// <summary>What its client has not heard of yet.</summary>
    [JsonIgnore]
    internal Dictionary<long, Stack> Changes { get; } = [];

    public Stack? Find(long id) => Stacks.Find(stack => stack.Id == id);

    public long Count(int item) => Stacks.Sum(stack => stack.Item == item ? (long)stack.Count : 0);

    internal void Add(Stack stack)
    {
        Stacks.Add(stack);
        Changes[stack.Id] = stack;
    }

    /// <summary>An empty stack leaves the bag.</summary>
    internal void Change(Stack stack, int count)
    {
        stack.Count = count;
        Changes[stack.Id] = stack;
        if (count == 0)
        {
            Stacks.Remove(stack);
        }
    }
}

/// <summary>Things of one kind that lie in one place of a bag.</summary>
public sealed class Stack
{
    /// <summary>Nothing else in the world has it.</summary>
    public long Id { get; set; }

    public int Item { get; set; }
    public int Count { get; set; }
}
