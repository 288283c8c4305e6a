using VeskaTcg.Platform;

namespace VeskaTcg.Bench;

/// <summary>What such a step leaves to the garbage collector.</summary>
[Figure("tree.idle2000.alloc", "bytes")]
sealed class IdleTreeMemory : IdleTree
{
    public override double Measure()
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        App.Step();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
