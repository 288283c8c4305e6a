using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD12;

/// <summary>Pays less for every color of archived cheers, and draws when she blooms.</summary>
public sealed class qSD12_011 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BeholdTheSparkle(card, host), new JoinKassooInTheGame(card, host)];

    sealed class BeholdTheSparkle(CardInstance card, VeskamemStack host) : CardAbility(card, host), IArtsRule
    {
        public string ArtName => "Behold the Sparkle!";

        public IReadOnlyList<CardColor> ModifyCost(IReadOnlyList<CardColor> cost, GameState state, VeskamemStack attacker)
        {
            var archived = state.Player1.Archive.Cards.Concat(state.Player2.Archive.Cards);
            var colors = archived.Where(Effects.IsCheer).Select(cheer => cheer.Definition.Color).OfType<CardColor>().Distinct().Count();
            return ArtsCost.Without(cost, CardColor.Colorless, colors);
        }
    }

    sealed class JoinKassooInTheGame(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            Effects.Draw(Controller, 1);
            if (Count.Cheers(Controller) == 0 || !May("archive 1 cheer from your stage")) return;
            var donor = VeskamemChoice.PickOne(Controller.Stage.All(), member => member.Attached.Exists(Effects.IsCheer), Prompts.OwnMember);
            if (donor is null || !Quiet.Archive(CardChoice.PickOne(donor.Attached, Effects.IsCheer, Prompts.CheerOfMember), donor)) return;
            if (VeskamemChoice.PickOne(Controller.Stage.All(), null, Prompts.OwnMember) is { } star) state.AddArtsBonusUntilEndOfTurn(star, 40);
        }
    }
}
