// The rules of a game, page after page.
#pragma once

#include "records/tables/TableSpec.h"

class Visit;

void turnPages(Visit&, const tables::GuideSpec&);  // from the first to the last, and one back
