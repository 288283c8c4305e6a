using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Returns the opponent's cheers to keep one, and burns the deck for damage.</summary>
public sealed class qBP06_055 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WoofWooof(card), new MagicCreatedByThePair(card)];

    sealed class WoofWooof(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => IsGervasko(Controller.Oshi);

        public override void Resolve(GameState state)
        {
            var opponent = state.Opponent(Controller);
            foreach (var cheer in opponent.Archive.Cards.Where(Effects.IsCheer).Take(3).ToList()) Quiet.Attach(cheer, opponent.Archive, opponent.Stage.Center);
            Quiet.SendArchivedCheer(
                Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), member => IsGervasko(member.TopCard), Prompts.OwnMember), Effects.IsCheer, optional: true);
        }

        static bool IsGervasko(CardInstance card) => CardNames.Is(card, "Ovandrel Gervasko");
    }

    sealed class MagicCreatedByThePair(CardInstance card) : ArtsEffect(card, "Magic Created by the Pair　100+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            var burnt = BurntDeck.Top(Controller, 4);
            if (burnt.Exists(Effects.IsEvent)) Effects.Draw(Controller, 2);
            return damageSoFar + 20 * burnt.Count(Effects.IsMember);
        }
    }
}
