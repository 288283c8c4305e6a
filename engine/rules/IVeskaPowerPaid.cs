namespace VeskaTcg.Engine.Abilities;

/// <summary>Wants to know how many veska Power cards were paid for it.</summary>
public interface IVeskaPowerPaid
{
    int VeskaPowerPaid { get; set; }
}
