// Turns the pages of a game's rules.
#pragma once

#include "records/tables/TableSpec.h"

class Visit;

void turnPages(Visit&, const tables::GuideSpec&);  // from the first page to the last, and one page back
