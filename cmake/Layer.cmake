# A layer is one folder built as one static library, with its tests in files that end in Test.cpp.
#
#     layer(media FOLDER media WITHOUT media/sound USES records media_sound)
#
# A layer may include its own files and those of the layers under USES. If it includes any others, neither its library
# nor its tests can be linked (see `check_includes`).
#
# OPTIMISE is the compiler's -O level, for layers whose build time matters more than their speed. Folders under FAST
# keep the usual level.
# Files under APART are compiled alone, the others folder by folder (see `compile`).
function(layer name)
    cmake_parse_arguments(arg "" "FOLDER;OPTIMISE" "WITHOUT;USES;PRIVATELY;APART;FAST" ${ARGN})

    file(GLOB_RECURSE sources CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/${arg_FOLDER}/*.cpp)
    foreach(other ${arg_WITHOUT})
        list(FILTER sources EXCLUDE REGEX "^${CMAKE_SOURCE_DIR}/${other}/")
    endforeach()
    set(tests ${sources})
    list(FILTER tests INCLUDE REGEX "Test\\.cpp$")
    list(FILTER sources EXCLUDE REGEX "(Test|/[a-z_]*main)\\.cpp$")

    add_library(${name} STATIC)
    target_link_libraries(${name} PUBLIC ${arg_USES} PRIVATE ${arg_PRIVATELY})
    compile(${name} "${sources}" "${arg_OPTIMISE}")
    check_includes(${name} ${arg_FOLDER} ${arg_USES})

    if(tests)
        add_executable(${name}_tests)
        target_link_libraries(${name}_tests PRIVATE ${name} ${arg_PRIVATELY} GTest::gtest_main)
        compile(${name}_tests "${tests}" 0)
        check_includes(${name}_tests ${arg_FOLDER} ${arg_USES})
        set_property(GLOBAL APPEND PROPERTY TEST_PROGRAMS ${name}_tests)
    endif()
endfunction()

option(BY_FOLDER "Each folder is one unit for the compiler" ON)

# From its first change on, a file is compiled alone, since its developer compiles it again and again. In CI no file is,
# so that CI compiles the same units as a fresh clone. Only in these can two files of a folder clash (see
# one_definition.awk).
execute_process(COMMAND git status --porcelain --no-renames --untracked-files=all -- *.cpp
    WORKING_DIRECTORY ${CMAKE_SOURCE_DIR} OUTPUT_VARIABLE changes ERROR_QUIET)
string(REGEX MATCHALL "[^ \n]+\\.cpp" changes "${changes}")
list(APPEND changes ${WORKED_ON})
list(REMOVE_DUPLICATES changes)
if("$ENV{CI}")
    set(changes)
endif()
set(WORKED_ON "${changes}" CACHE INTERNAL "Sources that have been changed in this checkout")

# Adds sources to a target, as one unit for each folder: most of a compiler's time goes into the headers, which are then
# read once. In tests that is nearly all of its time, so those of a layer are one unit; only the client and the tour have
# enough for one in each of their folders. The drawings of all games of a kind are one unit, too, and those of slots one
# for each first letter. A name that is local to a file must be the only one in its unit.
function(compile target sources level)
    set(joined)
    set(folders)
    foreach(source ${sources})
        file(RELATIVE_PATH file ${CMAKE_SOURCE_DIR} ${source})
        cmake_path(GET file PARENT_PATH folder)
        if(file MATCHES "Test\\.cpp$")
            string(REGEX MATCH "^((client|tour)/)?[a-z]+" folder ${folder})
        else()
            string(REGEX REPLACE "(/games(/slot_.)?).*" "\\1" folder ${folder})
        endif()
        set(unit ${source})
        if(BY_FOLDER AND NOT file IN_LIST arg_APART AND NOT file IN_LIST WORKED_ON)
            set(unit ${CMAKE_BINARY_DIR}/units/${target}/${folder}.cpp)
            list(APPEND joined ${source})
            list(APPEND folders ${folder})
            string(APPEND lines_${folder} "#include \"${file}\"\n")
        endif()
        target_sources(${target} PRIVATE ${unit})
        if(NOT level STREQUAL "" AND NOT folder IN_LIST arg_FAST AND NOT CMAKE_BUILD_TYPE STREQUAL Debug)
            set_source_files_properties(${source} ${unit} PROPERTIES COMPILE_OPTIONS -O${level})
        endif()
    endforeach()
    list(REMOVE_DUPLICATES folders)
    foreach(folder ${folders})
        file(CONFIGURE OUTPUT ${CMAKE_BINARY_DIR}/units/${target}/${folder}.cpp CONTENT "${lines_${folder}}")
    endforeach()

    # This target is never built. Through it, compile_commands.json tells editors how each file is compiled.
    if(joined)
        add_library(${target}_files OBJECT EXCLUDE_FROM_ALL ${joined})
        target_link_libraries(${target}_files PRIVATE $<TARGET_PROPERTY:${target},LINK_LIBRARIES>)
    endif()
endfunction()

# Makes it an error to include a layer that this one doesn't use. docs/architecture.md shows which layer uses which.
function(check_includes target folder)
    set(seen ${folder})
    foreach(used ${ARGN})
        get_target_property(by_it ${used} SEES)
        if(by_it)
            list(APPEND seen ${by_it})
        endif()
    endforeach()
    list(REMOVE_DUPLICATES seen)
    set_target_properties(${target} PROPERTIES SEES "${seen}")
    list(JOIN seen "|" seen)
    add_custom_command(TARGET ${target} PRE_LINK WORKING_DIRECTORY ${CMAKE_SOURCE_DIR} VERBATIM COMMAND sh -c
        "! grep -rnP --include=*.h --include=*.cpp --exclude=*main.cpp '^#include \"(?!(${seen})/)' ${folder} || ! echo 'These may include only ${seen}'")
endfunction()

# Makes it an error if one of these folders of a layer includes another that is named before it.
function(check_order layer)
    foreach(folder ${ARGN})
        if(before)
            foreach(target ${layer} ${layer}_tests)
                add_custom_command(TARGET ${target} PRE_LINK WORKING_DIRECTORY ${CMAKE_SOURCE_DIR} VERBATIM COMMAND sh -c
                    "! grep -rnE '^#include \"${layer}/(${before})/' ${layer}/${folder} || ! echo '${folder} may not include ${before}'")
            endforeach()
            string(APPEND before "|")
        endif()
        string(APPEND before ${folder})
    endforeach()
endfunction()

# Writes a list of the names in a folder, for example of all games. Files and folders count alike.
#
#     write_list(records/slots/games)
#
# writes "records/slots/games.list", which code can include. It has a line EACH(name) for every name, in alphabetical
# order.
function(write_list folder)
    file(GLOB names CONFIGURE_DEPENDS RELATIVE ${CMAKE_SOURCE_DIR}/${folder} ${CMAKE_SOURCE_DIR}/${folder}/*)
    list(FILTER names EXCLUDE REGEX "^\\.|Test\\.cpp$")
    list(TRANSFORM names REPLACE "\\..*" "")
    list(REMOVE_DUPLICATES names)
    list(TRANSFORM names REPLACE ".+" "EACH(\\0)\n")
    list(JOIN names "" lines)
    file(CONFIGURE OUTPUT ${CMAKE_BINARY_DIR}/lists/${folder}.list CONTENT "${lines}")
endfunction()
