using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>Wants to know which veska Power cards were paid for it.</summary>
public interface IVeskaPowerCardsPaid
{
    IReadOnlyList<CardInstance> VeskaPowerCardsPaid { get; set; }
}
