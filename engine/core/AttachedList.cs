namespace VeskaTcg.Engine.Core;

/// <summary>The cards attached to a member. A card that leaves it forgets what it counted as there.</summary>
/// <remarks>The operations hide those of the list, so a variable that holds one is always typed as itself.</remarks>
public sealed class AttachedList : List<CardInstance>
{
    public new bool Remove(CardInstance card)
    {
        card?.ForgetCheerChanges();
        return base.Remove(card!);
    }

    public new void RemoveAt(int index)
    {
        if (index < 0 || index >= Count) return;
        this[index].ForgetCheerChanges();
        base.RemoveAt(index);
    }

    public new int RemoveAll(Predicate<CardInstance> match)
    {
        for (var i = Count - 1; i >= 0; i--)
            if (match(this[i])) this[i].ForgetCheerChanges();
        return base.RemoveAll(match);
    }

    public new void Clear()
    {
        foreach (var card in this) card.ForgetCheerChanges();
        base.Clear();
    }
}
