# A layer is one folder built as one static library, with its tests in files that end in Test.cpp.
#
#     layer(media FOLDER media WITHOUT media/sound USES records media_sound)
#
# Others reach its headers only by naming it under USES: every layer has an include folder of its own that
# holds a link to its sources and nothing else, so an include that points the wrong way finds no file.
#
# OPTIMISE is the layer's level where speed matters less than the time to build it; the folders under FAST keep the best.
# Files under APART are compiled alone, the others folder by folder (see `units`).
function(layer name)
    cmake_parse_arguments(arg "" "FOLDER;OPTIMISE" "WITHOUT;USES;PRIVATELY;APART;FAST" ${ARGN})

    file(GLOB_RECURSE sources CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/${arg_FOLDER}/*.cpp)
    foreach(other ${arg_WITHOUT})
        list(FILTER sources EXCLUDE REGEX "^${CMAKE_SOURCE_DIR}/${other}/")
    endforeach()
    set(tests ${sources})
    list(FILTER tests INCLUDE REGEX "Test\\.cpp$")
    list(FILTER sources EXCLUDE REGEX "(Test|/[a-z_]*main)\\.cpp$")

    set(includes ${CMAKE_BINARY_DIR}/layers/${name})
    cmake_path(GET arg_FOLDER PARENT_PATH above)
    file(MAKE_DIRECTORY ${includes}/${above})
    file(CREATE_LINK ${CMAKE_SOURCE_DIR}/${arg_FOLDER} ${includes}/${arg_FOLDER} SYMBOLIC)

    units(sources ${name} "${arg_OPTIMISE}")
    add_library(${name} STATIC ${sources})
    target_include_directories(${name} PUBLIC ${includes})
    target_link_libraries(${name} PUBLIC ${arg_USES} PRIVATE ${arg_PRIVATELY})

    if(tests)
        units(tests ${name}_tests 0)
        add_executable(${name}_tests ${tests})
        target_link_libraries(${name}_tests PRIVATE ${name} ${arg_PRIVATELY} GTest::gtest_main)
        set_property(GLOBAL APPEND PROPERTY TEST_PROGRAMS ${name}_tests)
    endif()
endfunction()

# Replaces a list of sources by one unit for each folder: most of a compiler's time goes into the headers, which are
# then read once. So a name that is local to a file must be the only one in its folder.
function(units list target level)
    set(folders)
    set(compiled)
    foreach(source ${${list}})
        file(RELATIVE_PATH file ${CMAKE_SOURCE_DIR} ${source})
        cmake_path(GET file PARENT_PATH folder)
        if(file IN_LIST arg_APART OR CMAKE_BUILD_TYPE STREQUAL Debug)
            list(APPEND compiled ${source})
        else()
            list(APPEND folders ${folder})
            string(APPEND lines_${folder} "#include \"${file}\"\n")
        endif()
    endforeach()
    list(REMOVE_DUPLICATES folders)
    foreach(folder ${folders})
        set(unit ${CMAKE_BINARY_DIR}/units/${target}/${folder}.cpp)
        file(CONFIGURE OUTPUT ${unit} CONTENT "${lines_${folder}}")
        if(NOT level STREQUAL "" AND NOT folder IN_LIST arg_FAST)
            set_source_files_properties(${unit} PROPERTIES COMPILE_OPTIONS -O${level})
        endif()
        list(APPEND compiled ${unit})
    endforeach()
    set(${list} ${compiled} PARENT_SCOPE)
endfunction()

# Nobody keeps a list of games or brands by hand: it is written from the names in a folder, files and folders alike.
#
#     list_of(records records/slots/games)
#
# lets the layer include "records/slots/games.list", which says EACH(name) once for every name, in the alphabet's order.
function(list_of layer folder)
    file(GLOB names CONFIGURE_DEPENDS RELATIVE ${CMAKE_SOURCE_DIR}/${folder} ${CMAKE_SOURCE_DIR}/${folder}/*)
    list(FILTER names EXCLUDE REGEX "^\\.|Test\\.cpp$")
    list(TRANSFORM names REPLACE "\\..*" "")
    list(REMOVE_DUPLICATES names)
    list(TRANSFORM names REPLACE ".+" "EACH(\\0)\n")
    list(JOIN names "" lines)
    file(CONFIGURE OUTPUT ${CMAKE_BINARY_DIR}/lists/${layer}/${folder}.list CONTENT "${lines}")
    target_include_directories(${layer} PRIVATE ${CMAKE_BINARY_DIR}/lists/${layer})
endfunction()
