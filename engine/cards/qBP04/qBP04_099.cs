using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Returns when its member is downed; a bloomed Frosivel Zantovel hits harder for every Ancient Weapon.</summary>
public sealed class qBP04_099 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new ReturnToHandOnDown(card, host);
        if (CardNames.Is(host, "Frosivel Zantovel") && host.TopDefinition.BloomLevel != BloomLevel.Debut) yield return new AncientWeaponBonus(card, host);
    }

    sealed class ReturnToHandOnDown(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Hand.Count == 0 || !Controller.Archive.Cards.Contains(Source)) return;
            Quiet.Move(
                CardChoice.PickOptional(Controller.Hand.Cards, null, "Elige una carta de tu mano para archivar"), Controller.Hand, Controller.Archive);
            // It comes back also when no card was archived for it.
            Quiet.Move(Source, Controller.Archive, Controller.Hand);
        }
    }

    sealed class AncientWeaponBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10 * Effects.AttachedNamed(Controller, "Ancient Weapon");
    }
}
