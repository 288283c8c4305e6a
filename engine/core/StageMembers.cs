/*
 * Walks the members of one or two stages through a struct enumerator, skipping empty places. The
 * questions such as Any, Count and Contains are plain loops over that walk. MoveNext asks
 * MoveOnThisStage for the next member and turns to the second stage once the first has none left.
 */
using System.Collections;

namespace VeskaTcg.Engine.Core;

/// <summary>The members of one stage, or of one after the other: each from center over collab to the back, read while they are walked.</summary>
/// <remarks>Rules and cards ask for them all the time, so walking and the usual questions make no garbage.</remarks>
public readonly struct StageMembers(StageZones? stage, StageZones? next = null) : IEnumerable<VeskamemStack>
{
    /// <summary>
    /// A foreach on the struct binds to this method and allocates nothing; going through
    /// IEnumerable, as LINQ does, boxes the enumerator.
    /// </summary>
    public Enumerator GetEnumerator() => new(stage, next);

    public bool Any()
    {
        foreach (var _ in this) return true;
        return false;
    }

    public bool Any(Func<VeskamemStack, bool> fits) => FirstOrDefault(fits) is not null;

    /// <summary>
    /// Compares by reference, and null is never found, since the walk yields only members.
    /// </summary>
    public bool Contains(VeskamemStack? member)
    {
        foreach (var other in this)
            if (other == member) return true;
        return false;
    }

    public VeskamemStack? FirstOrDefault(Func<VeskamemStack, bool> fits)
    {
        foreach (var member in this)
            if (fits(member)) return member;
        return null;
    }

    public int Count(Func<VeskamemStack, bool> fits)
    {
        var count = 0;
        foreach (var member in this)
            if (fits(member)) count++;
        return count;
    }

    IEnumerator<VeskamemStack> IEnumerable<VeskamemStack>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public struct Enumerator(StageZones? stage, StageZones? next) : IEnumerator<VeskamemStack>
    {
        Position position;
        /// <summary>
        /// Must not be readonly: it is a mutable struct, and MoveNext would then advance a copy.
        /// </summary>
        List<VeskamemStack>.Enumerator back;

        enum Position { Center, Collab, Back }

        public VeskamemStack Current { get; private set; } = null!;

        readonly object IEnumerator.Current => Current;

        public bool MoveNext()
        {
            while (!MoveOnThisStage())
            {
                // Next becomes null after the switch, so the walk ends after the second stage. The
                // loop also passes over a first stage that is null or empty.
                if (next is null) return false;
                (stage, next, position) = (next, null, Position.Center);
            }
            return true;
        }

        public readonly void Reset() => throw new NotSupportedException();

        public readonly void Dispose() { }

        bool MoveOnThisStage()
        {
            if (stage is null) return false;
            if (position == Position.Center)
            {
                // The position moves on before the place is checked, so an empty center falls
                // through to collab in the same call.
                position = Position.Collab;
                if (Stands(stage.Center)) return true;
            }
            if (position == Position.Collab)
            {
                position = Position.Back;
                // Taken before the collab check, so that the back is ready whether or not somebody
                // stands there. Changing the back list after this makes the walk throw.
                back = stage.Back.GetEnumerator();
                if (Stands(stage.Collab)) return true;
            }
            return back.MoveNext() && Stands(back.Current);
        }

        bool Stands(VeskamemStack? member)
        {
            if (member is null) return false;
            Current = member;
            return true;
        }
    }
}
