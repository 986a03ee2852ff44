/*
 * Makes table rows of a player's figures, with the wanted columns only.
 */
#include "FigureRow.h"

QVariantList GetFigures(const std::vector<SportTables::Figure>& figures, bool hasSeason, bool hasCareer) {
    QVariantList rows;
    for (auto& figure : figures) {
        FigureRow row{figure.Label, {}};
        if (hasSeason) row.values << figure.Season;
        if (hasCareer) row.values << figure.Career;
        // A row whose wanted columns are all blank is left out; one value is enough to keep it.
        if (!row.values.join("").isEmpty()) rows << QVariant::fromValue(row);
    }
    return rows;
}
